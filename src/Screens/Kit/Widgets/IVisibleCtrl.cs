using Host;

namespace Marrowfel.UI;

/// <summary>Something in a long list that is there only while it can be seen.</summary>
public interface IVisibleCtrl
{
    /// <summary>Shows it while it touches the band between two heights of the screen.</summary>
    /// <param name="tAn">Where the band begins.</param>
    /// <param name="bAn">Where it ends.</param>
    void Visible(Node tAn, Node bAn);
}
