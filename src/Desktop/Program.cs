using System.Runtime.InteropServices;
using Ostrelle.Desktop;
using Ostrelle.Engine;
using Ostrelle.Files;
using Ostrelle.Game.Art;

if (Options.Parse(args) is not { } options)
{
    Console.Error.WriteLine(Options.Help);
    return 2;
}

using var session = GameSession.Start(options with { GamesFolder = DataFolder.GamesPath() });
if (session is null)
{
    Console.Error.WriteLine("Ostrelle runs already with this profile. Its window is open.");
    return 1;
}
using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, EndInOrder);
using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, EndInOrder);
using var window = new GameWindow(new WindowOptions());
GameWindow.SetIcon(Sprites.Get("float/icon"));
Sound.Open();
SoundArt.Prepare();
window.Run(() => Frame.Draw(window));
Sound.Close();
return 0;

// the system would end the program before it has saved
static void EndInOrder(PosixSignalContext signal)
{
    signal.Cancel = true;
    GameLoop.Quit();
}
