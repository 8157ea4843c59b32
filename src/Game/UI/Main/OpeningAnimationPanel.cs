using System.Numerics;
using Brast;
using Brast.UI;
using Host;
using OrvaneSDK.Internationalization;

namespace Marrowfel.UI;

/// <summary>How it all began: three pictures of a comic and the game's name. A tap skips the rest.</summary>
public sealed partial class OpeningAnimationPanel : UIPanel
{
    const float PictureTime = 1.8f;
    const float LogoTime = 2;
    const float PopTime = 0.35f;
    const float FadeTime = 0.3f;

    public IButton cloBtn = null!;
    public Label hintText = null!;

    /// <summary>The pictures and what is written on them, in the order of the story.</summary>
    public readonly List<Node> GraphicList = [];
    public readonly List<Label> texts = [];
    public Node logo = null!;

    Sequence? story;
    SceneManager sceneManager = null!;

    public override void Init(ILifeScope scope, UIExecutor executor, UISystem uiSystem, Action<EPanelAction> action)
    {
        base.Init(scope, executor, uiSystem, action);
        sceneManager = scope.Need<SceneManager>();
    }

    public override void Show(object?[] args)
    {
        base.Show(args);
        sceneManager.SetTutorialScenePause(true);
        Report("start_pv");
        story = Tweens.Sequence();
        foreach (var picture in GraphicList)
            story.Call(() => Pop(picture, AudioManager.Se_goodpop)).Wait(PictureTime);
        story.Call(() => Pop(logo, AudioManager.Se_win)).Wait(LogoTime);
        story.For(Node).Then(Close);
    }

    protected override void UpdateText()
    {
        hintText.Text = I18n.GetText("Role_btn_skipanimation");
        for (int i = 0; i < texts.Count; i++)
            texts[i].Text = I18n.GetText($"Opening_text_{i + 1}");
    }

    protected override void OnStart() => cloBtn.onClick.AddListener(Close);

    protected override void QuitAnimation() =>
        Node.FadeTo(0, FadeTime).Then(() => OnAnimationCompleted(EPanelAction.quit));

    /// <summary>At once: a second tap would take the panel away in the middle of its fading.</summary>
    protected override void OnQuitBefore()
    {
        story?.Kill();
        sceneManager.SetTutorialScenePause(false);
        Report("end_pv");
        sceneManager.CheckBattleStartAdditions();
    }

    void Close() => Executor.Hide(true, false);

    void Report(string target) => ThisScope.Need<EventManager>().OnEventVL_Array(
        EventManager.VL_counting, new() { [EventManager.VL_target_key] = target });

    void Pop(Node picture, string sound)
    {
        ThisScope.Need<AudioManager>().PlayFxOnce(sound, false, 1);
        picture.Active = true;
        picture.Scale = new Vector2(0.5f);
        picture.ScaleTo(1, PopTime).Ease(Ease.OutBack);
    }
}
