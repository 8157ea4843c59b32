using System.Numerics;
using Brast;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>A caught gift: the player takes it as it is, or more of it after a sponsor break.</summary>
public sealed partial class FlyAdPanel : UIPanel
{
    public Label titleText = null!;
    public PrizeRow prizes = null!;

    /// <summary>It lands, and opens.</summary>
    public Node parcel = null!;

    public IButton CloseBut = null!;
    public Label closeText = null!;
    public Label ValueText = null!;
    public Image typeImg = null!;

    public IButton okBtn = null!;
    public Label okText = null!;
    public Label roatText = null!;
    public Image roatTypeImg = null!;
    public VideoButton offer = null!;

    AssetsManager assetsManager = null!;
    FlyingGift gift = null!;

    protected override void OnInit() => assetsManager = ThisScope.Need<AssetsManager>();

    public override void Show(object?[] args)
    {
        gift = (FlyingGift)args[0]!;
        offer.Place = gift.Place;
        base.Show(args);
        Unwrap();
    }

    protected override void UpdateText()
    {
        titleText.Text = I18n.GetText("Main_text_watchads");
        closeText.Text = I18n.GetText("Place_btn_acquire");
        roatText.Text = I18n.GetFormattedText("Main_des_times", gift.Factor);
        ValueText.Text = $"x{gift.Amount(0, 1)}";
        okText.Text = $"x{gift.Amount(0, gift.Factor)}";
        typeImg.Sprite = roatTypeImg.Sprite = assetsManager.GetItemSprite(gift.Item(0));
        prizes.Show([.. Enumerable.Range(0, gift.Count)
            .Select(i => assetsManager.Look(gift.Item(i), $"x{gift.Amount(i, 1)}"))]);
    }

    protected override void OnStart()
    {
        CloseBut.onClick.AddListener(() =>
        {
            if (gift.Take())
                Close();
        });
        okBtn.onClick.AddListener(() => gift.TakeMore(Close));
    }

    void Unwrap()
    {
        parcel.Active = true;
        parcel.Alpha = 1;
        parcel.Scale = new(1);
        parcel.Anchored = new(0, 420);
        prizes.Node.Scale = new(0);
        Tweens.Sequence()
            .Insert(0.15f, parcel.AnchorTo(new(0, -20), 0.3f).Ease(Ease.InQuad))
            .Insert(0.45f, parcel.ScaleTo(new Vector2(1.14f, 0.86f), 0.1f))
            .Insert(0.55f, parcel.ScaleTo(1, 0.1f))
            .Insert(0.75f, parcel.ScaleTo(1.25f, 0.15f).Ease(Ease.OutSine))
            .Insert(0.75f, parcel.FadeTo(0, 0.2f))
            .Insert(0.8f, prizes.Node.ScaleTo(1, 0.3f).Ease(Ease.OutBack))
            .For(Node)
            .Then(() => parcel.Active = false);
    }
}
