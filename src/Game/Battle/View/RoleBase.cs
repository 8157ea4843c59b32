using Brast;
using Host;

namespace Marrowfel;

/// <summary>What is seen of a unit.</summary>
public abstract class RoleBase : MonoBase
{
    /// <summary>Plays the figure's animations.</summary>
    public AnimationCtrlBase AnimationCtrl { get; private set; } = null!;

    public ECharacterType CharacterType { get; init; }

    /// <summary>Places on the figure: 0 is hit, 1 carries the health bar; the others are muzzles.</summary>
    public Node[] Anchors { get; protected set; } = [];

    /// <summary>The key under which the unit is found when its view reports something.</summary>
    public string HeroUnitID { get; private set; } = "";

    protected override Type LifeScopeType => MFLifetimeScope.LifetimeType;

    protected Puppet Figure => AnimationCtrl.GetSkeleton;

    /// <summary>Dresses the figure as its row and its weapon say.</summary>
    public abstract void RefreshDisplay();

    /// <summary>Tells the battle about a moment of an animation.</summary>
    public void OnNotify(int msgID) => ThisScope.Need<SceneManager>().OnRoleNotify(this, msgID);

    protected void Bind(string id)
    {
        HeroUnitID = id;
        AnimationCtrl = Node.Need<AnimationCtrlBase>();
        AnimationCtrl.Init(this, ThisScope.Need<SceneManager>().TimeScale.Value);
    }

    /// <summary>A place that stays on a bone; without one at the figure's feet.</summary>
    protected Node Follow(string bone)
    {
        var place = new Node(bone).Under(Node);
        if (Figure.Rig!.TryFind(bone, out _))
            place.Add(new BoneFollower { Figure = Figure, Bone = bone, Point = Figure.Rig.RestPoint(bone) }).Follow();
        return place;
    }
}
