using Brast.UI;
using Host;
using Utility;

namespace Marrowfel.UI;

/// <summary>A place of the team: the hero with the button that raises it, or room for another hero.</summary>
public sealed partial class RoleItem : Component
{
    string shown = "";

    public required HeroCard Card { get; init; }

    /// <summary>On the card; the details of the hero are behind it.</summary>
    public required IButton Details { get; init; }

    /// <summary>The details have something to gain.</summary>
    public required Node Mark { get; init; }

    public required RollingNumber Power { get; init; }
    public required LevelButton LevelUp { get; init; }

    /// <summary>Arrows and stars over a hero that has risen; hidden else.</summary>
    public required Puppet Cheer { get; init; }

    /// <summary>Takes the place of card and button where nobody stands.</summary>
    public required IButton Vacancy { get; init; }
    public required Label VacancyText { get; init; }

    /// <param name="text">What a tap there does.</param>
    public void ShowVacancy(string? text)
    {
        SetVacant(true);
        VacancyText.Text = text;
        shown = "";
    }

    /// <param name="level">As it stands on the card.</param>
    public void Show(RoleData hero, AssetsManager assets, string? level, int stars, BigNum power)
    {
        SetVacant(false);
        Card.Show(hero, assets);
        Card.Level.Text = level;
        Card.Stars.Show(stars);
        if (hero.ID == shown)
            Power.RollTo(power);
        else
            Power.Show(power);
        shown = hero.ID;
    }

    public void Celebrate()
    {
        Cheer.Node.Active = true;
        Cheer.Play("qianmian", loop: false, mix: 0);
        Card.Level.Node.Pulse();
    }

    void SetVacant(bool isVacant)
    {
        Card.Node.Active = LevelUp.Node.Active = !isVacant;
        Vacancy.Node.Active = isVacant;
    }
}
