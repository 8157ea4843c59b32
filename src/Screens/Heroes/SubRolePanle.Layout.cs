using Host;

namespace Marrowfel.UI;

partial class SubRolePanle
{
    const float Width = 1032;
    const float TurretHeight = 110;
    const float ColumnStep = 350;

    public static SubRolePanle In(Node page)
    {
        const float Top = 345;
        var place = page.Cover("team");
        var card = place.Card(0, Top - TurretHeight / 2 - 2, Width, TurretHeight);
        var turret = card.Node;
        var cell = turret.Cell(-459, 2, 90);
        var bar = turret.Bar(-81, -24, 606, 32, "blue", out var next);
        RoleItem[] items =
        [
            RoleItem.In(place, -ColumnStep, 22),
            RoleItem.In(place, 0, 22),
            RoleItem.In(place, ColumnStep, 22),
        ];
        var hand = place.Hand(374, Top - TurretHeight / 2 - 10);
        hand.Active = false;
        return place.Add(new SubRolePanle
        {
            userBtn = card.Pressable(),
            user = cell,
            NewUserRedMask = turret.Mark(-416, 44),
            nameText = turret.Heading(-242, 25, 300, 27),
            zhanli = turret.Text(7, 24, 178, 20, side: Side.End),
            level = turret.Heading(165, 25, 114, 25, side: Side.End),
            userSlider = bar,
            SliderValue = next,
            upBtn = LevelButton.In(turret, 374, 3, 260, 96),
            turretHand = hand,
            Items = items,
        });
    }
}
