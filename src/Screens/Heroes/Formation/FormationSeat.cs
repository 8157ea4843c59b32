using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>
/// A place of the formation with the figure of its hero. The figure can be dragged; who listens decides what becomes of
/// it when it is let go.
/// </summary>
public sealed partial class FormationSeat : Component, IDrag
{
    /// <summary>A tap sends the hero to rest.</summary>
    public required IButton Button { get; init; }

    public required Image Frame { get; init; }
    public required UIRole Figure { get; init; }
    public required Image Class { get; init; }
    public required Label Name { get; init; }
    public required Label Level { get; init; }

    /// <summary>Everything that tells of a hero, and what stands there without one.</summary>
    public required Node Taken { get; init; }
    public required Node Vacancy { get; init; }

    /// <summary>The figure was let go.</summary>
    public event Action<Pointer>? Dropped;

    public void ShowVacancy()
    {
        Taken.Active = false;
        Vacancy.Active = true;
        Frame.Sprite = Kit.Sprite("well");
    }

    public void Show(RoleData hero, int level, AssetsManager assets)
    {
        Taken.Active = true;
        Vacancy.Active = false;
        Frame.Sprite = assets.AllRoleQualityPair[hero.hero_quality];
        Class.Sprite = assets.GetRoleSprite(hero.ProfessionIcon);
        Name.Text = I18n.GetText(hero.NameID);
        Level.Text = Written.Level(level);
        Figure.Init(hero.ID, assets);
        Figure.RefreshDisplay();
    }

    public void BeginDrag(Pointer pointer)
    {
        if (Taken.Active)
            Node.MoveLast();            // the figure passes in front of the other places
    }

    public void Drag(Pointer pointer)
    {
        if (Taken.Active)
            Figure.skeleton.Node.Anchored = Figure.Node.ToLocal(pointer.World) - GrabPoint;
    }

    public void EndDrag(Pointer pointer)
    {
        Figure.skeleton.Node.Anchored = default;
        if (Taken.Active)
            Dropped?.Invoke(pointer);
    }
}
