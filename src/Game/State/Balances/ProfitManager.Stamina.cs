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
        int missing = ApMax_C - ProfitSaveData.Ap;
        if (missing <= 0)
            return;
        var now = App.Current.Clock.Now;
        if (ProfitSaveData.ApMarkDT == null)
        {
            ProfitSaveData.ApMarkDT = now.ToStr();
            SaveData();
        }
        var passed = now - ProfitSaveData.ApMarkDT.ToDateTime();
        int periods = (int)Math.Min(missing, passed.TotalSeconds / ApTimeCold_C);
        if (periods > 0)
            ApProperty.Value += periods * ApRecoverOnce;
        bool isWaiting = ProfitSaveData.Ap < ApMax_C;
        ApTimmerProperty.Value = isWaiting ? (TimeSpan.FromSeconds(ApTimeCold_C) - passed).ToStrFormat(@"mm\:ss") : null;
    }
}
