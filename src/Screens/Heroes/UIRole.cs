using Brast;
using Host;

namespace Marrowfel.UI;

/// <summary>The moving figure of a hero on a page. It is drawn beside the game and seen when it is there.</summary>
public sealed partial class UIRole : MonoBase
{
    float scale;

    /// <summary>Around the point where the hero stands; none where there is room for everybody.</summary>
    Area? room;

    RoleData? roleData;
    string shown = "";

    /// <summary>Nobody knows how large a hero is before he is drawn.</summary>
    bool isFitted = true;

    public required Puppet skeleton { get; init; }

    public string RoleID { get; private set; } = "";

    protected override Type LifeScopeType => MFLifetimeScope.LifetimeType;

    /// <summary>Chooses the hero; <see cref="RefreshDisplay"/> shows it.</summary>
    public void Init(string id, AssetsManager assets)
    {
        RoleID = id;
        roleData = assets.RoleDataPair.GetValueOrDefault(id);
    }

    /// <summary>Shows the first of the team, who speaks for all.</summary>
    /// <returns>False when nobody is there.</returns>
    public bool ShowLeader()
    {
        if (ThisScope.Need<SceneManager>().Team.FirstOrDefault() is not { } leader)
            return false;
        Init(leader, ThisScope.Need<AssetsManager>());
        RefreshDisplay();
        return true;
    }

    /// <summary>The same for a question or bad news: nobody laughs.</summary>
    public void ShowCalmLeader()
    {
        if (ShowLeader())
            skeleton.Play("calm", mix: 0);
    }

    /// <summary>A hero that the player doesn't own stands there without colours.</summary>
    public void Unlock(bool isOwned) => skeleton.IsGrey = !isOwned;

    /// <summary>The same hero goes on moving.</summary>
    public void RefreshDisplay()
    {
        if (roleData == null || shown == roleData.Skin_ID)
            return;
        shown = roleData.Skin_ID;
        var assets = ThisScope.Need<AssetsManager>();
        var figure = assets.SkeletonAssetWithName[shown];
        Studio.Current.Prepare(figure.Sheet, MathF.Max(1, skeleton.Scale.Y));
        skeleton.Rig = figure.Rig;
        skeleton.Skin = ((WeaponConfig)assets.GetEquipConfig(shown)).SkinName;
        isFitted = room == null;
        FitInto();
        // Heroes side by side don't breathe as one.
        skeleton.Time = App.Current.Random.NextSingle() * skeleton.LengthOf(skeleton.Playing);
    }

    protected override void Update(float dt) => FitInto();

    /// <summary>Large heroes are smaller where there is little room, and step aside with what they carry.</summary>
    void FitInto()
    {
        if (isFitted || room is not { } free || !skeleton.IsDrawn)
            return;
        isFitted = true;
        skeleton.ResetPose();
        skeleton.Scale = new(scale);
        var whole = skeleton.Bounds;
        float part = MathF.Min(1, MathF.Min(free.Width / whole.Width, free.Top / whole.Top));
        skeleton.Scale *= part;
        skeleton.Node.Parent!.X =
            MathF.Max(0, free.Left - whole.Left * part) + MathF.Min(0, free.Right - whole.Right * part);
    }
}
