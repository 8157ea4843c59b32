using System.Numerics;
using Art;
using Brast;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>
/// How it all began: a comic of six pictures, and the game's name. A tap brings the next one at once.
/// </summary>
public sealed partial class OpeningAnimationPanel : UIPanel
{
    const float PictureTime = 1.7f;
    const float PopTime = 0.35f;
    const float FadeTime = 0.3f;

    /// <summary>The whole screen.</summary>
    public IButton buttonPro = null!;

    /// <summary>Skips the rest.</summary>
    public IButton cloBtn = null!;
    public Label hintText = null!;

    /// <summary>The pictures in the order of the story, and the game's name.</summary>
    public readonly List<Node> GraphicList = [];

    /// <summary>What is written on the pictures.</summary>
    public readonly List<Label> texts = [];

    int listIndex;
    Tween? pause;
    SceneManager sceneManager = null!;
    EventManager eventManager = null!;

    protected override void OnInit()
    {
        sceneManager = ThisScope.Need<SceneManager>();
        eventManager = ThisScope.Need<EventManager>();
    }

    public override void Show(object?[] args)
    {
        base.Show(args);
        sceneManager.SetTutorialScenePause(true);
        eventManager.ReportCount(EventManager.VL_start_pv);
        listIndex = 0;
        GoOn();
    }

    protected override void UpdateText()
    {
        hintText.Text = I18n.GetText("Role_btn_skipanimation");
        for (int i = 0; i < texts.Count; i++)
            texts[i].Text = I18n.GetText($"Opening_text_{i + 1}");
    }

    protected override void OnStart()
    {
        buttonPro.onClick.AddListener(GoOn);
        cloBtn.onClick.AddListener(Skip);
    }

    protected override void QuitAnimation() =>
        Node.FadeTo(0, FadeTime).Then(() => OnAnimationCompleted(EPanelAction.quit));

    /// <summary>The fight begins while the story still fades.</summary>
    protected override void OnQuitBefore()
    {
        pause?.Kill();
        sceneManager.SetTutorialScenePause(false);
        eventManager.ReportCount(EventManager.VL_end_pv);
        sceneManager.CheckBattleStartAdditions();
    }

    /// <summary>
    /// Nobody sees the story twice. While it was told, the first start has drawn and composed much for later.
    /// </summary>
    protected override void OnHide()
    {
        base.OnHide();
        Studio.Current.Drop(Stories.Sheet);
        Housekeeping.Clear();
    }

    void GoOn()
    {
        pause?.Kill();
        if (listIndex == GraphicList.Count)
        {
            Close();
            return;
        }
        var picture = GraphicList[listIndex++];
        bool isLast = listIndex == GraphicList.Count;
        Pop(picture, isLast ? AudioManager.Se_win : AudioManager.Se_goodpop);
        pause = Tweens.Wait(PictureTime, GoOn).For(Node);
    }

    void Skip()
    {
        Close();
        eventManager.ReportClick(EventManager.VL_skip_pv);
    }

    protected override void Close() => Executor.Hide(true, false);

    void Pop(Node picture, string sound)
    {
        ThisScope.Need<AudioManager>().PlayFxOnce(sound);
        picture.Active = true;
        picture.Scale = new Vector2(0.5f);
        picture.ScaleTo(1, PopTime).Ease(Ease.OutBack);
    }
}
