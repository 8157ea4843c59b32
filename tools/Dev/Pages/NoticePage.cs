using Brast;
using Host;
using Marrowfel.UI;
using OrvaneSDK.Internationalization;

namespace Dev.Pages;

/// <summary>A question, and a notice over it. Subject "message": where old progress lies.</summary>
public sealed class NoticePage : GamePage
{
    public override string[] States => ["message"];

    protected override void Arrange(ILifeScope game, Stage stage)
    {
        if (Subject == "message")
        {
            game.Need<SellConfirmExecutor>().Tell(static () => I18n.GetFormattedText(
                "Setting_text_oldsaves", "C:\\Users\\Somebody\\AppData\\Roaming\\Marrowfel\\SaveData 2026-12-24"));
            return;
        }
        game.Need<SellConfirmExecutor>().Ask(
            static () => "Do you really want to leave this dungeon? Your energy is lost.", static () => { });
        stage.Play(1);
        game.Need<TipsExecutor>().Show(
            "Not enough diamonds for this. Win some at the machine or open a few boxes!", 3f);
    }
}
