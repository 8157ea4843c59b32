using Brast;

namespace Marrowfel;

/// <summary>Knows the heroes, their growth and the formation.</summary>
public sealed class RoleDataManager : AbstractModel
{
    protected override void OnInit()
    {
    }

    public void Ready() => Unbuilt.Asked(this);
}
