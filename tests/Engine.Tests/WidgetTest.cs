/*
 * Drives widgets through the input queue: a test posts pointer, key or text events, steps GameLoop
 * so that they are taken up, and then asserts on what the widgets did. Make puts a widget of a
 * given size on an object of its own, and Click sends a whole press and steps until it is over.
 * Post alone changes nothing yet, so a check has to follow a step.
 */
using System.Numerics;
using Ostrelle.Engine;
using Xunit;

namespace Ostrelle.Tests;

public class WidgetTest : EngineTest
{
    static T Make<T>(string name, SceneObject? parent, float x, float y, float width, float height) where T : Widget, new()
    {
        var widget = new SceneObject(name, parent) { LocalPosition = new(x, y, 0) }.Add<T>();
        widget.SetSize(width, height);
        return widget;
    }

    /// <summary>
    /// Down and up are posted together but show up in successive ticks, and the touch is gone after
    /// the third. Fewer steps would leave a touch over for the next click.
    /// </summary>
    static void Click(float x, float y)
    {
        Input.Post(new(InputKind.PointerDown, new(x, y)));
        Input.Post(new(InputKind.PointerUp, new(x, y)));
        GameLoop.Step(3);
    }

    [Fact]
    public void A_press_reaches_the_topmost_widget_that_takes_input()
    {
        var pressed = new List<string>();
        var screen = new SceneObject("screen").Add<Panel>();
        var popup = new SceneObject("popup").Add<Panel>();
        popup.Layer = 10;
        foreach (var (name, panel) in new[] { ("low", screen), ("high", popup) })
            Make<Button>(name, panel.Object, 50, 50, 100, 40).Pressed = thing => pressed.Add(thing.Name);
        // Moves the low panel behind the popup in sibling order, so that the popup can win the
        // first click only by its Layer of 10.
        screen.Object.SiblingIndex = 1;

        Click(60, 55);
        popup.Object.Find("high")!.Get<Button>()!.TakesInput = false;
        Click(60, 55);
        Click(60, 200);
        var cover = Make<Veil>("cover", popup.Object, 0, 0, 640, 960);
        cover.TakesInput = true;
        Click(60, 55);
        // The first click gives "high" and the second "low", as the upper button then takes no
        // input. The third is 150 away from both buttons in y, and the fourth ends at the cover,
        // so neither adds a name.
        Assert.Equal(["high", "low"], pressed);
    }

    [Fact]
    public void Dragging_an_item_scrolls_its_list_and_presses_nothing()
    {
        var pressed = 0;
        var list = new SceneObject("list").Add<ScrollView>();
        list.ClipSize = new(200, 300);
        list.SetSize(200, 300);
        // Ten rows, 90 high and 100 apart, span 990, far more than the clip's 300, so the list has
        // room to scroll.
        for (var i = 0; i < 10; i++)
            Make<Button>($"row {i}", list.Object, 0, -100 * i, 200, 90).Pressed = _ => pressed++;
        list.ResetPosition();
        GameLoop.Step();
        var top = list.Object.LocalPosition.Y;

        Input.Post(new(InputKind.PointerDown, new(0, 0)));
        GameLoop.Step();
        for (var y = 10; y <= 100; y += 10)
        {
            Input.Post(new(InputKind.PointerMove, new(0, y)));
            GameLoop.Step();
        }
        // The pointer went 100 up. The range lets the list lose up to 20 of that before it
        // follows.
        Assert.InRange(list.Object.LocalPosition.Y - top, 80, 101);
        Input.Post(new(InputKind.PointerUp, new(0, 100)));
        // A hundred ticks let the list come to rest; a zero offset below means that it lies within
        // its bounds.
        GameLoop.Step(100);
        Assert.Equal(0, pressed);
        Assert.Equal(Vector2.Zero, list.ConstrainOffset());

        // 400 is beyond the 300 high clip and must press nothing, while 100 is within it and hits
        // a row.
        Click(0, 400);
        Assert.Equal(0, pressed);
        Click(0, 100);
        Assert.Equal(1, pressed);
    }

    [Fact]
    public void A_click_within_one_tick_is_seen_in_both_phases_and_a_lost_focus_presses_nothing()
    {
        var pressed = 0;
        Make<Button>("button", null, 0, 0, 100, 40).Pressed = _ => pressed++;
        Input.Post(new(InputKind.PointerDown, new(0, 0)));
        Input.Post(new(InputKind.PointerUp, new(0, 0)));
        GameLoop.Step();
        Assert.Equal(TouchPhase.Began, Input.Touches.Single().Phase);
        GameLoop.Step();
        Assert.Equal(TouchPhase.Ended, Input.Touches.Single().Phase);
        GameLoop.Step();
        Assert.Empty(Input.Touches);

        Input.Post(new(InputKind.PointerDown, new(0, 0)));
        GameLoop.Step();
        // Focus goes while the button is still held, so the touch ends as Canceled and the count
        // stays at the 1 of the first click.
        Input.Post(new(InputKind.FocusLost));
        GameLoop.Step();
        Assert.Equal(TouchPhase.Canceled, Input.Touches.Single().Phase);
        Assert.Equal(1, pressed);
    }

    [Fact]
    public void Text_input_takes_signs_of_two_halves_and_stays_within_its_length()
    {
        var input = Make<TextInput>("name", null, 0, 0, 200, 40);
        input.MaxLength = 5;
        GameLoop.Step();
        TextInput.FocusOn(input);
        foreach (var text in new[] { "a", "🐟", "낚시" })
            Input.Post(new(InputKind.Text, Text: text));
        GameLoop.Step();
        Assert.Equal("a🐟낚시", input.Text);
        // Home and Right put the caret behind the "a", and one Delete has to take both UTF-16
        // halves of the fish. That leaves 3 units of 5, so only "xy" of "xyz" fits.
        Input.Post(new(InputKind.KeyDown, Key: Key.Home));
        Input.Post(new(InputKind.KeyDown, Key: Key.Right));
        Input.Post(new(InputKind.KeyDown, Key: Key.Delete));
        Input.Post(new(InputKind.Text, Text: "xyz"));
        GameLoop.Step();
        Assert.Equal("axy낚시", input.Text);

        Input.Post(new(InputKind.KeyDown, Key: Key.SelectAll));
        // The first text replaces the selection, and the second must be added to it rather than
        // replace it again.
        Input.Post(new(InputKind.Text, Text: "n"));
        Input.Post(new(InputKind.Text, Text: "ew"));
        GameLoop.Step();
        Assert.Equal("new", input.Text);
    }
}
