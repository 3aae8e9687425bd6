using System.Numerics;
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public static partial class Ui
{
    /// <summary>A fishing float that lies left or right.</summary>
    public static Toggle Switch(this SceneObject parent, string name, (float X, float Y) at)
    {
        var toggle = parent.Piece<Toggle>(name, at, 90, 44);
        toggle.PressSound = AudioClips.Get("Toggle");
        toggle.OnMark = toggle.Object.Sprite("On", "switch/on", default, 90, 40).Object;
        toggle.OffMark = toggle.Object.Sprite("Off", "switch/off", default, 90, 40).Object;
        return toggle;
    }

    /// <summary>A few words in a well, one of them chosen.</summary>
    public static Segments Segments(this SceneObject parent, string name, (float X, float Y) at, float width, params string[] words)
    {
        const float height = 42;
        var choice = parent.Sprite(name, "inset", at, width, height).Object.Add<Segments>();
        (choice.On, choice.Off) = (ButtonSkins.Sea.Label with { Size = 18 }, TextStyles.Soft);
        var step = width / words.Length;
        choice.Mark = choice.Object.Sprite("Mark", "button/sea", default, step - 6, height - 6).Object;
        choice.Options = [.. words.Select((word, i) =>
        {
            var option = choice.Object.Label($"Option_{i}", word, ((i - (words.Length - 1) / 2f) * step, 0), choice.Off, step - 16);
            (option.TakesInput, option.Height, option.Pressed, option.PressSound) = (true, height, choice.Press, AudioClips.Get("Tab"));
            return option;
        })];
        choice.Selected = 0;
        return choice;
    }

    /// <summary>A white field that opens a list.</summary>
    public static Button Picker(this SceneObject parent, string name, string text, (float X, float Y) at, float width)
    {
        var field = parent.Piece<Button>(name, at, width, 44);
        field.Name = "field";
        field.Object.Label("Label", text, (18 - width / 2, 0), TextStyles.Body, width - 64, align: TextAlign.Left);
        field.Object.Icon("Arrow", "sign/down/ink", (width / 2 - 24, 0), 26);
        return field;
    }

    /// <summary>The thumb is a float, too.</summary>
    public static Slider Slider(this SceneObject parent, string name, (float X, float Y) at, float width, string color = "sky")
    {
        var slider = parent.Piece<Slider>(name, at, width + 40, 48);
        slider.Object.Sprite("Well", "bar/slider", default, width, 18);
        slider.Foreground = slider.Object.Sprite("Liquid", "liquid/" + color, default, width, 18);
        slider.Thumb = slider.Object.Sprite("Thumb", "float", default, 38, 38).Object;
        return slider;
    }

    /// <summary>"bar" is the dark well for scenes, "bar/sand" the one for paper.</summary>
    public static ProgressBar Bar(this SceneObject parent, string name, (float X, float Y) at, float width, float height, string color = "sea", string well = "bar")
    {
        var bar = parent.Piece<ProgressBar>(name, at, width, height);
        bar.Object.Sprite("Well", well, default, width, height);
        bar.Foreground = bar.Object.Sprite("Liquid", "liquid/" + color, default, width, height);
        return bar;
    }

    /// <summary>A white field to type into.</summary>
    public static TextInput Field(this SceneObject parent, string name, string placeholder, (float X, float Y) at, float width, float height = 48, int maxLength = 64)
    {
        var field = parent.Piece<TextInput>(name, at, width, height);
        field.Object.Sprite("Field", "field", default, width, height);
        field.Mark = field.Object.Sprite("Mark", "chip/sky", (16 - width / 2, 0), 10, height * 0.6f);
        (field.Mark.Pivot, field.Mark.Alpha) = (new(0, 0.5f), 0.4f);
        field.Label = field.Object.Label("Label", "", (16 - width / 2, 0), TextStyles.Body, width - 32, align: TextAlign.Left);
        (field.Placeholder, field.MaxLength) = (placeholder, maxLength);
        return field;
    }

    /// <summary>
    /// A list to drag, cut at this rectangle. Hang its content under what this gives back; what is to lie over the list
    /// needs a panel of its own.
    /// </summary>
    public static T Scroll<T>(this SceneObject parent, string name, (float X, float Y) at, float width, float height, bool horizontal = false)
        where T : ScrollView, new()
    {
        var list = parent.Group(name, at).Add<T>();
        list.ClipSize = new(width, height);
        (list.MovesHorizontally, list.MovesVertically) = (horizontal, !horizontal);
        return list;
    }

    public static ScrollView Scroll(this SceneObject parent, string name, (float X, float Y) at, float width, float height, bool horizontal = false) =>
        parent.Scroll<ScrollView>(name, at, width, height, horizontal);

    /// <summary>A picture at the lower end, as long as the rows don't reach it.</summary>
    public static void EndsWithView(this UIDraggablePanel2 list)
    {
        var (place, height) = (list.Object.LocalPosition, list.ClipSize.Y);
        var view = list.Object.Parent!.Sprite("View", "vista", (place.X, place.Y), VistaArt.Width, VistaArt.Height);
        view.Object.LocalPosition += new Vector3(0, (VistaArt.Height - height) / 2 + 16, 0);
        view.Object.SetActive(false);
        list.Foot = view;
    }

    /// <summary>Replaces all that the list holds, and shows its beginning.</summary>
    public static void Fill(this ScrollView list, Action<SceneObject> build)
    {
        Objects.ClearChild(list.Object);
        Packaged.Make(() =>
        {
            var content = new SceneObject("Content");
            build(content);
            return content;
        }, list.Object);
        list.ResetPosition();
    }

    /// <summary>The white card under a row of a list, or under other things that belong together.</summary>
    public static Sprite Card(this SceneObject parent, string name, (float X, float Y) at, float width, float height = 74) =>
        parent.Sprite(name, "card", at, width, height);

    public static Sprite Divider(this SceneObject parent, string name, float y, float width) => parent.Sprite(name, "divider", (0, y), width, 2);
}
