using Art;
using Brast;
using Host;
using Marrowfel;

if (Options.Parse(args) is not { } options)
    return 2;
using var folder = DataFolder.TryTake(DataFolder.Find("Marrowfel", options.Data));
if (folder == null)
{
    Console.Error.WriteLine("Marrowfel is running already.");
    return 0;
}
using var log = new LogKeeper(new LogFile(Path.Combine(folder.Path, "Logs", "game.log")));
var version = typeof(Options).Assembly.GetName().Version!.ToString(3);
var app = new App(folder.Path, version) { Languages = Desktop.ReadLanguages() };
var stage = new Stage();
using var window = new Window(stage, "Marrowfel", WindowPlace.Read(app.Preferences), !options.Processor);
window.SetIcon(ProgramIcon.Make(128));
Log.Info($"Marrowfel {version}, {window.Renderer}, {stage.Width} x {stage.Height}");

GameContent.AddTo(app.Assets);
window.Resized += Studio.Current.MakeAgain;
GameManager.GameStart();
new GameLoop(app, stage, window, folder).Run();
return 0;
