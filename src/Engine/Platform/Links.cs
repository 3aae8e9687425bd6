using System.ComponentModel;
using System.Diagnostics;

namespace Ostrelle.Engine;

/// <summary>
/// Opens pages and letters outside the game. Addresses come from server replies, and the system's opener starts programs too,
/// so nothing but a web address gets through.
/// </summary>
public sealed class Links(Action<string>? opener = null)
{
    readonly Action<string> opener = opener ?? OpenInSystem;

    /// <summary>False when the text is no absolute http or https address.</summary>
    public bool Open(string address)
    {
        var isWeb = Uri.TryCreate(address, UriKind.Absolute, out var uri)
            && (uri.Scheme == Uri.UriSchemeHttp || uri.Scheme == Uri.UriSchemeHttps);
        if (isWeb)
            opener(uri!.AbsoluteUri);
        else
            Log.Warning("a link that is no web address was not opened");
        return isWeb;
    }

    /// <summary>A new letter in the player's mail program.</summary>
    public void Write(string receiver, string subject, string body) =>
        opener($"mailto:{Uri.EscapeDataString(receiver)}?subject={Uri.EscapeDataString(subject)}&body={Uri.EscapeDataString(body)}");

    /// <summary>A picture that the game itself has written, in the player's viewer.</summary>
    public void ShowPicture(string file) => opener(file);

    static void OpenInSystem(string address)
    {
        try
        {
            using var process = Process.Start(new ProcessStartInfo(address) { UseShellExecute = true });
        }
        catch (Exception exception) when (exception is Win32Exception or InvalidOperationException)
        {
            Log.Warning($"the system could not open {address}: {exception.Message}");
        }
    }
}
