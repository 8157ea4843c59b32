using Brast;
using Brast.UI;
using Host;
using Utility;

namespace Marrowfel.UI;

/// <summary>
/// A short notice that the team has become stronger. A further rise while it is seen joins in, so that fast upgrades
/// don't pile up notices.
/// </summary>
public sealed partial class PowerBoostPanel : UIPanel
{
    const float Opening = 0.2f;
    const float Stay = 1.1f;
    const float Closing = 0.2f;
    const float Rise = 50;

    public Node notice = null!;
    public Label addvalueText = null!;
    public RollingNumber valueText = null!;

    /// <summary>Rise with each rise.</summary>
    public Puppet arrows = null!;

    RoleDataManager roleDataManager = null!;
    Tween? course;
    float start;

    float Place => ThisScope.Need<TutorialManager>().CurrentTutMode == null ? Sky : BelowGuide;

    protected override void OnInit() => roleDataManager = ThisScope.Need<RoleDataManager>();

    public override void Show(object?[] args)
    {
        base.Show(args);
        ThisScope.Need<TipsExecutor>().Hide(false, true);       // it hangs at the same place
        start = (float)args[0]!;
        valueText.Show(new BigNum(start, 0));
        notice.Scale = default;
        notice.Anchored = new(0, Place);
        notice.Alpha = 1;
        notice.ScaleTo(1, Opening).Ease(Ease.OutBack);
        RiseTo((float)args[1]!);
    }

    public override void Invoke(int msgID, object?[] args)
    {
        if (msgID == PowerBoostExecutor.Msg_Show)
            RiseTo((float)args[0]!);
    }

    protected override void OnHide()
    {
        base.OnHide();
        course?.Kill();
        roleDataManager.index = 0;
    }

    void RiseTo(float power)
    {
        roleDataManager.index = 1;
        addvalueText.Text = $"+{new BigNum(power - start, 0)}";
        valueText.RollTo(new BigNum(power, 0));
        arrows.Play("jiantou", loop: false, mix: 0);
        course?.Kill();
        notice.Alpha = 1;
        notice.Anchored = new(0, Place);
        course = Tweens.Sequence()
            .Wait(Stay)
            .Append(notice.MoveBy(new(0, Rise, 0), Closing))
            .Join(notice.FadeTo(0, Closing))
            .Call(() => Executor.Hide(false, true));
    }
}
