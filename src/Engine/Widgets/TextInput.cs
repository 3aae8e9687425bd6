/*
 * Keeps one line of text with a caret and shows it through a Label. The static focused field lets
 * one input at a time have the keys. On Update that input hands each typed event to Take, which
 * edits through Insert and Replace; Replace writes Text, whose setter cuts to MaxLength and calls
 * Changed. ShowText then builds the label's text from Text, caret and blink. The caret must stay
 * between 0 and Text.Length, as ShowText inserts at it.
 */
using System.Numerics;

namespace Ostrelle.Engine;

/// <summary>One line that the player types, input methods and clipboard included.</summary>
public sealed class TextInput : Widget
{
    static TextInput? focused;
    /// <summary>
    /// Frame of the last event taken, so IsTyping holds for the rest of that frame even if Enter's
    /// handler drops the focus.
    /// </summary>
    static long typedAt;
    int caret;
    bool isAllSelected;
    float blink;

    public TextInput() => TakesInput = true;

    public Label? Label { get; set; }

    /// <summary>Lies behind the text while all of it is selected.</summary>
    public Sprite? Mark { get; set; }
    public string Placeholder { get; set; } = "";
    public int MaxLength { get; set; } = 64;

    /// <summary>Shows dots, and gives nothing to the clipboard.</summary>
    public bool IsSecret { get; set; }
    public Action<TextInput>? Changed { get; set; }
    public Action<TextInput>? Submitted { get; set; }
    public bool IsFocused => focused == this;

    /// <summary>The keys of this tick are letters.</summary>
    public static bool IsTyping => focused is not null || typedAt == GameTime.Frame;

    public string Text
    {
        get;
        set
        {
            var cut = value.Length > MaxLength ? value[..MaxLength] : value;
            if (cut == field)
                return;
            field = cut;
            // Shorter text may leave the caret past its end; it is pulled back before Changed
            // runs.
            caret = Math.Min(caret, cut.Length);
            Changed?.Invoke(this);
        }
    } = "";

    public static void FocusOn(TextInput? input)
    {
        if (focused is not null)
            focused.isAllSelected = false;
        focused = input;
        if (input is not null)
            input.caret = input.Text.Length;
    }

    public override void OnDisabled()
    {
        if (IsFocused)
            focused = null;
    }

    public override void Update()
    {
        if (IsFocused)
            foreach (var typed in Input.Typed)
                Take(typed);
        blink = (blink + GameTime.RealDelta) % 1;
        ShowText();
    }

    void Take(InputEvent typed)
    {
        typedAt = GameTime.Frame;
        // Worked out before the next line clears the selection. Text or Paste over a full
        // selection empties the line first, so Changed can run twice: for the empty line and for
        // the new text.
        var replacesAll = isAllSelected && (typed.Kind == InputKind.Text || typed.Key is Key.Paste or Key.Backspace or Key.Delete);
        isAllSelected &= typed.Key == Key.Copy;
        if (replacesAll)
        {
            Replace(0, Text.Length, "");
            if (typed.Key is Key.Backspace or Key.Delete)
                return;
        }
        if (typed.Kind == InputKind.Text)
            Insert(typed.Text ?? "");
        else
            switch (typed.Key)
            {
                case Key.Backspace when caret > 0:
                    Replace(Before(caret), caret, "");
                    break;
                case Key.Delete when caret < Text.Length:
                    Replace(caret, After(caret), "");
                    break;
                case Key.Left: caret = Before(caret); break;
                case Key.Right: caret = After(caret); break;
                case Key.Home: caret = 0; break;
                case Key.End: caret = Text.Length; break;
                case Key.SelectAll: isAllSelected = Text.Length > 0; break;
                case Key.Copy when !IsSecret: Platform.Clipboard.Text = Text; break;
                case Key.Paste: Insert(Platform.Clipboard.Text); break;
                case Key.Cut when !IsSecret:
                    Platform.Clipboard.Text = Text;
                    Replace(0, Text.Length, "");
                    break;
                case Key.Enter: Submitted?.Invoke(this); break;
            }
    }

    void Insert(string text)
    {
        var clean = string.Concat(text.Where(c => !char.IsControl(c)));
        var room = MaxLength - Text.Length;
        // A cut must not split a surrogate pair: with room 3, "ab" and an emoji make 4 chars, the
        // third is a high surrogate, so 2 are kept. Room can be negative once MaxLength is
        // lowered.
        if (clean.Length > room)
            clean = clean[..(room > 0 && char.IsHighSurrogate(clean[room - 1]) ? room - 1 : Math.Max(room, 0))];
        Replace(caret, caret, clean);
    }

    void Replace(int from, int to, string text)
    {
        var changed = string.Concat(Text.AsSpan(0, from), text, Text.AsSpan(to));
        // Set before Text, since its setter runs Changed. Replace(1, 3, "x") on "abcd" gives "axd"
        // and caret 2.
        caret = from + text.Length;
        Text = changed;
    }

    /// <summary>
    /// Steps over both halves of a surrogate pair, and stops at 0.
    /// </summary>
    int Before(int at) => at >= 2 && char.IsLowSurrogate(Text[at - 1]) ? at - 2 : Math.Max(at - 1, 0);
    int After(int at) => at + 1 < Text.Length && char.IsHighSurrogate(Text[at]) ? at + 2 : Math.Min(at + 1, Text.Length);

    void ShowText()
    {
        if (Label is not { } label)
            return;
        if (Mark is { } mark)
        {
            mark.Object.SetActive(isAllSelected);
            mark.Width = Math.Min(label.Measure().X, label.Width);
        }
        var isHint = Text.Length == 0 && Placeholder.Length > 0;
        label.Alpha = isHint ? 0.5f : 1;
        var text = isHint ? Placeholder : IsSecret ? new string('•', Text.Length) : Text;
        // before the hint it doesn't blink, or all of its letters would jump
        var hasCaret = IsFocused && !isAllSelected && (isHint || blink < 0.5f);
        // There are as many dots as chars in Text, and a hint has caret 0, so the caret is a valid
        // index in each case.
        label.Text = hasCaret ? text.Insert(caret, "|") : text;
    }
}
