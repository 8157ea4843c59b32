using Brast;
using Host;

namespace Marrowfel;

// Stamina comes back by itself only up to a limit. That is 0: a player wins stamina and doesn't wait for it.
partial class ProfitManager
{
    /// <summary>How much comes back at a time.</summary>
    public const int ApRecoverOnce = 1;

    const int ApTimeCold_C = 30;
    const int ApMax_C = 0;

    /// <summary>Minutes and seconds until more comes back; null while none does.</summary>
    public BindableProperty<string?> ApTimmerProperty { get; } = new(null);

    void RecoverStamina()
    {
        if (ProfitSaveData.Ap >= ApMax_C)
        {
            ApTimmerProperty.Value = null;
            return;
        }
        var now = App.Current.Clock.Now;
        if (ProfitSaveData.ApMarkDT == null)
        {
            ProfitSaveData.ApMarkDT = now.ToStr();
            SaveData();
        }
        var passed = now - ProfitSaveData.ApMarkDT.ToDateTime();
        int periods = (int)Math.Min(ApMax_C - ProfitSaveData.Ap, passed.TotalSeconds / ApTimeCold_C);
        if (periods > 0)
            ApProperty.Value += periods * ApRecoverOnce;
        else
            ApTimmerProperty.Value = (TimeSpan.FromSeconds(ApTimeCold_C) - passed).ToStrFormat(Common.DT_FORMAT_MINUTE);
    }
}
