using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Keeps a label in the language of the game, whenever it changes.</summary>
public sealed class LocalText : Component
{
    public Func<UI_SystemFont, string> Source { get; set; } = static _ => "";
    public Label Label { get; set; } = null!;

    public override void Created()
    {
        Texts.LanguageChanged += Write;
        if (Texts.IsLoaded)
            Write();
    }

    public override void OnDestroyed() => VeskUI_Control.instance?.m_UI_SystemFont.LanguageChanged -= Write;

    void Write() => Label.Text = Source(Texts);
}

public static partial class Ui
{
    /// <summary>A text of the text store that follows the language. The function must be static.</summary>
    public static Label Says(this Label label, Func<UI_SystemFont, string> text)
    {
        var local = label.Object.Add<LocalText>();
        (local.Label, local.Source) = (label, text);
        return label;
    }

    /// <summary>The same for what stands on a button or tile.</summary>
    public static Button Says(this Button button, Func<UI_SystemFont, string> text)
    {
        button.Object.GetInChildren<Label>(includeHidden: true)!.Says(text);
        return button;
    }
}
