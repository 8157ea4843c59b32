using Host;

namespace Marrowfel.UI;

// What tells the player, or the owner, that there is more on either side.
partial class IPageList
{
    /// <summary>The least that must be hidden before the list says so.</summary>
    const float LeastHidden = 10;

    /// <summary>How near to an end counts as there, as a part of the way.</summary>
    const double Near = 0.01;

    /// <summary>Shown while there is more before what is seen.</summary>
    public Node? m_PointingFirstArrow;

    /// <summary>Shown while there is more after it.</summary>
    public Node? m_PointingEndArrow;

    /// <summary>The list stands at the left or at the bottom.</summary>
    public Action? onTopAction;

    public Action? onMidAction;

    /// <summary>The list stands at the right or at the top.</summary>
    public Action? onBotAction;

    bool HidesMuch => contentLength - frame[Axis] >= LeastHidden;

    void PointToMore()
    {
        if (m_PointingFirstArrow == null && m_PointingEndArrow == null)
            return;
        float position = Vertical ? Normalised.Y : 1 - Normalised.X;        // 1 at the first line
        m_PointingFirstArrow.SetActive(HidesMuch && position < 1 - Near);
        m_PointingEndArrow.SetActive(HidesMuch && position > Near);
    }

    void TellPlace()
    {
        if (onTopAction == null && onMidAction == null && onBotAction == null || !HidesMuch)
            return;
        float position = Normalised[Axis];
        if (position >= 1 - Near)
            onBotAction?.Invoke();
        else if (position <= Near)
            onTopAction?.Invoke();
        else
            onMidAction?.Invoke();
    }
}
