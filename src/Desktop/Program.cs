using System.Runtime.InteropServices;
using Ostrelle.Desktop;
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Server;

if (args is ["serve", .. var serverArguments])
    return ServerProgram.Run(["--profile", DataFolder.DefaultPath(), .. serverArguments]);

if (Options.Parse(args) is not { } options)
{
    Console.Error.WriteLine(Options.Help);
    return 2;
}

using var session = new GameSession(options);
// the server beside the game takes these signals for itself, and the window would stay
using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, _ => GameLoop.Quit());
using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, _ => GameLoop.Quit());
using var window = new GameWindow(new WindowOptions());
Sound.Open();
SoundArt.Prepare();
window.Run(() => Frame.Draw(window));
Sound.Close();
return 0;
