/*
 * Turns the arguments into options, plays one session until the loop ends, and gives the exit
 * code: 0 after play or for a lone --help, 1 when something needed is missing or the profile is in
 * use, 2 for arguments that make no sense. Termination signals ask the loop to quit, then wait on
 * a shared task.
 */
using System.Runtime.InteropServices;
using Ostrelle.Desktop;
using Ostrelle.Engine;
using Ostrelle.Files;
using Ostrelle.Game.Art;

if (Options.Parse(args) is not { } options)
{
    LastWord.Say(Options.Help);
    return args is ["--help"] ? 0 : 2;
}
if (Needs.Missing() is { } missing)
{
    LastWord.Say(missing);
    return 1;
}

var end = new TaskCompletionSource();
using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, EndInOrder);
using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, EndInOrder);
using var terminalClosed = PosixSignalRegistration.Create(PosixSignal.SIGHUP, EndInOrder);
var result = Play(options with { GamesFolder = DataFolder.GamesPath() });
// Play has returned, so its session is disposed and the preferences are saved; only now may a
// waiting signal handler return.
end.SetResult();
return result;

static int Play(Options options)
{
    using var session = GameSession.Start(options);
    if (session is null)
    {
        LastWord.Say("Ostrelle runs already with this profile. Its window is open.");
        return 1;
    }
    using var window = new GameWindow(new WindowOptions());
    GameWindow.SetIcon(Sprites.Get("float/icon"));
    Sound.Open();
    SoundArt.Prepare();
    window.Run(() => Frame.Draw(window));
    Sound.Close();
    return 0;
}

// the system would end the program before it has saved; Windows does so as soon as this returns
void EndInOrder(PosixSignalContext signal)
{
    signal.Cancel = true;
    GameLoop.Quit();
    end.Task.Wait();
}
