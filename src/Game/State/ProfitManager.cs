using Brast;

namespace Marrowfel;

/// <summary>Keeps the currencies, the stamina and the income while away.</summary>
public sealed class ProfitManager : AbstractModel, IUpdate
{
    protected override void OnInit()
    {
    }

    void IUpdate.Update(float deltaTime)
    {
    }
}
