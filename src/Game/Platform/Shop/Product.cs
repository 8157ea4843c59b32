namespace Marrowfel;

/// <summary>One of the goods as a shop offers it.</summary>
/// <param name="LocalizedPrice">The price with its sign, such as "$4.99".</param>
public sealed record Product(string Id, decimal Price, string CurrencyCode, string LocalizedPrice);
