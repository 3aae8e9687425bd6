/*
 * Writes one line for each shown widget with its object, type, position, size, and text or sprite
 * name, optionally only for one object and what hangs below it.
 */
using System.Text;
using Ostrelle.Engine;

namespace Ostrelle.Driver;

/// <summary>The widgets that a player sees now, as text.</summary>
static class ShownTree
{
    public static string Describe(string? below)
    {
        var text = new StringBuilder();
        foreach (var widget in UiTree.Shown)
        {
            // "And" binds tighter than "or": an invisible widget is skipped in any case, the
            // others only when a name is given and doesn't match.
            if (widget.FinalAlpha <= 0.01f || below is not null && !IsBelow(widget.Object, below))
                continue;
            var place = widget.Place;
            text.Append($"  {widget.Object}  {widget.GetType().Name} at {place.M31:0},{place.M32:0}");
            text.Append($" size {widget.Width:0}x{widget.Height:0}");
            if (widget is Label label)
                text.Append($" \"{label.Text.Replace("\n", "\\n")}\"");
            else if (widget is Sprite sprite)
                text.Append($" {sprite.Name}");
            text.AppendLine(widget.TakesInput ? " (takes presses)" : "");
        }
        return text.ToString();
    }

    static bool IsBelow(SceneObject? thing, string name)
    {
        // Starts with the object itself, so the named one is listed along with its descendants.
        for (; thing is not null; thing = thing.Parent)
            if (thing.Name == name)
                return true;
        return false;
    }
}
