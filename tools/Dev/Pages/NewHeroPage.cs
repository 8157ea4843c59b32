using Brast;
using Host;
using Marrowfel.UI;

namespace Dev.Pages;

/// <summary>A hero joins the player; the subject is the hero's number.</summary>
public sealed class NewHeroPage : GamePage
{
    protected override void Arrange(ILifeScope game, Stage stage) =>
        game.Need<GainRoleExecutor>().Show(Subject == "" ? "6600004" : Subject);
}
