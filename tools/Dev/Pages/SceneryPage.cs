using System.Numerics;
using Art;
using Host;
using Marrowfel;

namespace Dev.Pages;

/// <summary>A scene with a fight in front of it: is the road quiet, does every unit stand out?</summary>
public sealed class SceneryPage : Page
{
    const float Size = 0.86f;

    public override void Build(Stage stage)
    {
        var scene = Subject == "" ? Scene.All[0] : Scene.Find(Subject);
        var sheet = Scenery.Make(scene);
        sheet.Make(stage.PixelsPerUnit);
        var view = SceneryView.Make(scene, sheet);
        view.Node.Under(stage.Field);
        view.ScrollTo(0.37f);
        var fight = new Fight(stage, view.Node);
        fight.Put(Turrets.Make(), -455, 875);
        fight.Put(Heroes.Make(Heroes.All[0]), -270, 985);
        fight.Put(Heroes.Make(Heroes.All[2]), -210, 890);
        fight.Put(Heroes.Make(Heroes.All[1]), -90, 935);
        for (int i = 0; i < 4; i++)
            fight.Put(Monsters.Make(Monsters.All[i * 7]), 190 + i * 90, 900 + i % 2 * 70);
        fight.Make();
    }

    sealed class Fight(Stage stage, Node view)
    {
        readonly List<Sheet> sheets = [];

        public void Put(Figure figure, float x, float y)
        {
            sheets.Add(figure.Sheet);
            var node = new Node(figure.Name)
            {
                Position = new Vector3(x, Stage.ReferenceHeight - SceneryView.Board - y, -y / 1000),
                Scale = new Vector2(Size),
            }.Under(view);
            node.Add(new Puppet { Rig = figure.Rig });
        }

        public void Make() => Parallel.ForEach(sheets, sheet => sheet.Make(stage.PixelsPerUnit));
    }
}
