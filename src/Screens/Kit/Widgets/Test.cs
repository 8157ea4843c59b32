using Brast.UI;
using Host;

namespace Utility;

/// <summary>Shows what the trusted clock and the machine say, for those who test the clock.</summary>
public sealed class Test : Component
{
    public required IButton m_Btn1 { get; init; }
    public required IButton m_Btn2 { get; init; }
    public required IButton m_Btn3 { get; init; }
    public required Label m_Btn1DesText { get; init; }
    public required Label m_Btn2DesText { get; init; }
    public required Label m_Btn3DesText { get; init; }

    protected override void Created()
    {
        TimeSystem.Init(true);
        App.Current.Quitting += TimeSystem.OnApplicationQuit;
        var machine = App.Current.Clock;
        m_Btn1.onClick.AddListener(() => m_Btn1DesText.Text = $"方法时间:\n{TimeSystem.GetTime()}");
        m_Btn2.onClick.AddListener(() => m_Btn2DesText.Text = $"开机时间:\n{Format(machine.SinceBoot)}");
        m_Btn3.onClick.AddListener(() => m_Btn3DesText.Text = $"本机时间:\n{machine.UtcNow.ToLocalTime()}");
    }

    static string Format(TimeSpan time) =>
        string.Format("{0:00}day {1:00}:{2:00}:{3:00}", time.Days, time.Hours, time.Minutes, time.Seconds);
}
