using System.Numerics;
using Art;
using Brast;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;
using SkiaSharp;
using Utility;

namespace Marrowfel.UI;

/// <summary>A hero who has just joined the player, large.</summary>
public sealed partial class GainRolePanel : UIPanel
{
    /// <summary>The card is only turned for the first hero; those who follow stand there at once.</summary>
    const float CardTime = 0.8f;

    /// <summary>How far outside name and class begin.</summary>
    const float Away = 900;

    const string Attack = "attack";

    public IButton okBut = null!;
    public IButton bgClose = null!;
    public Label titleText = null!;
    public Label okBtnText = null!;
    public Label nameText = null!;
    public Label zhanliText = null!;
    public Image roleTypeImg = null!;
    public UIRole role = null!;
    public Moment moment = null!;
    public Node rays = null!;
    public RollingNumber power = null!;

    /// <summary>In the light of the hero's quality.</summary>
    public Image podium = null!;

    /// <summary>What the hero comes in.</summary>
    public Image card = null!;

    string curRoleID = "";
    bool active;
    bool hasTurnedCard;

    /// <summary>The button leads into the team; else it only closes.</summary>
    bool isInvited;

    public override void Show(object?[] args)
    {
        curRoleID = (string)args[0]!;
        active = args.Length > 1 && (bool)args[1]!;
        base.Show(args);
    }

    public override void UpdatePanel()
    {
        base.UpdatePanel();
        var assets = ThisScope.Need<AssetsManager>();
        var heroes = ThisScope.Need<RoleDataManager>();
        heroes.ResetPackMark(curRoleID);
        role.Init(curRoleID, assets);
        role.Unlock(true);
        role.RefreshDisplay();
        var hero = assets.RoleDataPair[curRoleID];
        roleTypeImg.Sprite = assets.GetRoleSprite(hero.ProfessionIcon);
        card.Sprite = assets.AllRoleQualityPair[hero.hero_quality];
        podium.Colour = Tone.Mix(HeroFrame.ColourOf(hero.hero_quality), SKColors.White, 0.45f);
        Play(new BigNum(heroes.RoleScore(curRoleID), 0));
    }

    /// <summary>A card shakes and turns; there is an outline, then colour, and the hero lands.</summary>
    void Play(BigNum score)
    {
        float start = hasTurnedCard ? 0 : CardTime;
        hasTurnedCard = true;
        var audio = ThisScope.Need<AudioManager>();
        var figure = role.skeleton;
        var signs = new[] { roleTypeImg.Node, zhanliText.Node.Parent! };
        var steps = moment.Begin();
        card.Node.Active = start > 0;
        card.Node.Scale = Vector2.One;
        if (start > 0)
        {
            steps.Insert(0, card.Node.ShakeAngle(7, start * 0.6f, 12));
            steps.Insert(start * 0.65f, card.Node.ScaleTo(new Vector2(0, 1.05f), start * 0.25f).Ease(Ease.InQuad));
        }
        figure.Colour = Palette.Night;
        role.Node.Scale = new(0, 1);
        rays.Alpha = 0;
        nameText.Node.Anchored = nameText.Node.Anchored with { X = -Away };
        power.Show(BigNum.Zero);
        okBut.Node.Scale = Vector2.Zero;
        steps.Insert(start * 0.9f, role.Node.ScaleTo(1, 0.12f));
        steps.Insert(start + 0.2f, figure.ColourTo(SKColors.White, 0.25f));
        steps.Insert(start + 0.2f, rays.FadeTo(1, 0.3f));
        steps.Insert(start + 0.2f, role.Node.ScaleTo(new Vector2(0.94f, 1.1f), 0.12f));
        steps.Insert(start + 0.32f, role.Node.ScaleTo(1, 0.25f).Ease(Ease.OutBack));
        steps.Insert(start + 0.4f, nameText.Node.AnchorTo(nameText.Node.Anchored with { X = 0 }, 0.25f)
            .Ease(Ease.OutBack));
        foreach (var sign in signs)
        {
            float rest = sign == roleTypeImg.Node ? TypeX : PowerX;
            sign.Anchored = sign.Anchored with { X = Away };
            steps.Insert(start + 0.5f, sign.AnchorTo(sign.Anchored with { X = rest }, 0.25f).Ease(Ease.OutBack));
        }
        steps.CallAt(start + 0.9f, () => figure.Play(Attack, loop: false));
        steps.CallAt(start + 1.3f, () => power.RollTo(score));
        steps.Insert(start + 1.6f, okBut.Node.ScaleTo(1, 0.25f).Ease(Ease.OutBack));
        steps.For(Node);
        moment.Sound(start + 0.2f, audio, AudioManager.Se_goodpop);
        moment.Sound(start + 0.5f, audio, AudioManager.Se_medal);
    }

    protected override void UpdateText()
    {
        titleText.Text = I18n.GetText("Main_title_congrats");
        isInvited = !active && TeamDoor.IsInviting(ThisScope, curRoleID);
        okBtnText.Text = I18n.GetText(isInvited ? "Role_btn_quickdeploy" : "Main_btn_ok");
        nameText.Text = I18n.GetText(ThisScope.Need<AssetsManager>().RoleDataPair[curRoleID].NameID);
    }

    protected override void OnStart()
    {
        okBut.onClick.AddListener(() =>
        {
            Close();
            if (isInvited)
                TeamDoor.Enter(ThisScope, curRoleID);
        });
        moment.GoOn = Close;
        role.skeleton.Complete += clip => role.skeleton.Play(AnimationCtrlBase.Param_Idle);
    }

    protected override void OnHide()
    {
        base.OnHide();
        moment.Stop();
        if (active)
            foreach (var unit in ThisScope.Need<SceneManager>().HeroUnits.Values)
                unit.dynamic = true;
    }
}
