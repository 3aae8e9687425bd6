using Raylib_cs;

namespace Ostrelle.Engine;

/// <summary>The system's clipboard; without a window, a text of our own.</summary>
public sealed class Clipboard
{
    string own = "";

    public string Text
    {
        get => Raylib.IsWindowReady() ? Raylib.GetClipboardText_() ?? "" : own;
        set
        {
            own = value;
            if (Raylib.IsWindowReady())
                Raylib.SetClipboardText(value);
        }
    }
}
