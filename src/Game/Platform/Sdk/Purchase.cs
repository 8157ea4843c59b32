namespace Velloway.Ostrel;

/// <summary>How often a product is paid for.</summary>
public enum PurchaseType
{
    INAPP = 0,
    SUBS = 1,
}

/// <summary>A purchase as its verification needs it.</summary>
public sealed record Purchase(
    string SkuId,
    PurchaseType Type,
    string Price,
    long PriceMicros,
    string CurrencyCode,
    string OrderId,
    string PurchaseToken,
    long PurchaseTime)
{
    public OrderedDictionary<string, object> ToDict() => new()
    {
        ["skuId"] = SkuId,
        ["type"] = Type.ToString(),
        ["price"] = Price,
        ["priceMicros"] = PriceMicros,
        ["currencyCode"] = CurrencyCode,
        ["orderId"] = OrderId,
        ["purchaseToken"] = PurchaseToken,
        ["purchaseTime"] = PurchaseTime,
    };
}
