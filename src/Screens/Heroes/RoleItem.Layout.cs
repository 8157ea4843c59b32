using Art;
using Host;

namespace Marrowfel.UI;

partial class RoleItem
{
    const float Width = 332;
    const float CardHeight = 268;
    const float ButtonHeight = 98;
    const float Gap = 16;
    const float Height = CardHeight + Gap + ButtonHeight;

    public static RoleItem In(Node parent, float x, float y)
    {
        var place = parent.Box(x, y, Width, Height, "RoleItem");
        var card = place.HeroCard(0, (Height - CardHeight) / 2, Width, CardHeight);
        var cheer = card.Node.Effect(LevelUpEffects.Make, 0, -80);
        cheer.Node.Active = false;
        cheer.Complete += _ => cheer.Node.Active = false;
        var vacancy = place.Well(0, 0, Width, Height);
        vacancy.Node.MissingHero(0, 44, 170);
        return place.Add(new RoleItem
        {
            Card = card,
            Details = card.Portrait.Frame.Pressable(),
            Mark = card.Node.Mark(Width / 2 - 12, CardHeight / 2 - 10),
            Power = card.Power.Node.Add(new RollingNumber { Text = card.Power }),
            LevelUp = LevelButton.In(place, 0, (ButtonHeight - Height) / 2, Width, ButtonHeight),
            Cheer = cheer,
            Vacancy = vacancy.Pressable(),
            VacancyText = vacancy.Node.Heading(0, -70, Width - 40, 28, side: Side.Middle),
        });
    }
}
