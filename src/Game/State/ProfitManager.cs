using Brast;
using Utility;

namespace Marrowfel;

/// <summary>Keeps the currencies, the stamina and the income while away.</summary>
public sealed class ProfitManager : AbstractModel, IUpdate
{
    public BindableProperty<BigNum> CoinProperty { get; } = new(BigNum.Zero);
    public BindableProperty<BigNum> StoneProperty { get; } = new(BigNum.Zero);
    public BindableProperty<BigNum> DustProperty { get; } = new(BigNum.Zero);

    protected override void OnInit()
    {
    }

    void IUpdate.Update(float deltaTime)
    {
    }
}
