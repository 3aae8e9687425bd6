/*
 * Carries out a script line by line: Do finds the step by the first word and gives it the
 * remaining words. Steps take their words in the written order and work on the running Stage, many
 * of them by posting input and letting game time pass so that the game can react. One that can't
 * do its work throws StepFailed with the reason. Find and TryPress decide which widget a name
 * means and whether a finger could reach it. The game keeps its state between lines, so each step
 * begins where the last one ended.
 */
using System.Globalization;
using System.Numerics;
using Ostrelle.Engine;
using Ostrelle.Game;
using Ostrelle.Game.Art;

namespace Ostrelle.Driver;

/// <summary>
/// Run gets the words after the name and has to take them in the order that Usage shows; Usage
/// itself isn't checked against them.
/// </summary>
sealed record Step(string Usage, string Meaning, Action<Stage, Words> Run)
{
    /// <summary>
    /// The first word of Usage is the command: "wait S" is called as "wait", so rewording a usage
    /// can rename its step.
    /// </summary>
    public string Name { get; } = Usage.Split(' ')[0];
}

/// <summary>Everything that a script can ask for.</summary>
static class Steps
{
    /// <summary>
    /// Do takes the first entry whose name matches, so the first word of each usage has to be
    /// unique.
    /// </summary>
    public static readonly IReadOnlyList<Step> All =
    [
        new("until scene|state|shown NAME [within S]", "play on until it is so; also: until value PATH OP X", Until),
        new("wait S", "play on for so many seconds", (stage, words) => stage.Run(words.Number("seconds"))),
        new("clock [WEEKDAY] HH:MM", "game and server go on to that hour: clock 23:58, or clock Sunday 23:58", SetClock),
        new("press NAME", "press the widget of that name, as a finger would", Press),
        new("swipe X1 Y1 X2 Y2 S", "in virtual units from the centre, y up", Swipe),
        new("hold X Y S", "keep a finger down", (stage, words) => stage.Press(Point(words), words.Number("seconds"))),
        new("finger down|move|up X Y", "the same in single steps, to look at the screen meanwhile", Finger),
        new("cast", "wait until the rod is ready, and swipe", FishingSteps.Cast),
        new("hook FISH [GRADE]", "once the lure is in the water, that fish bites; from 900 on it is a find", FishingSteps.Hook),
        new("fight [LETGO]", "wait for a bite and play the fish until it is landed or lost; lets go at 0.75 of the tension", FishingSteps.Fight),
        new("nextfish 1|2", "before the bite: a fish of the finest grade, or the rarest of this water", (_, words) => BattleUI.Instance!.checkNewFish = (int)words.Number("a kind")),
        new("rounds N", "cast, fight and take the catch so many times in a row", FishingSteps.Rounds),
        new("road STAGES [PLAYER]", $"play the quest road that far and tell how it went; the player is one of {Habits.Names}", RoadSteps.Run),
        new("stagetexts DATA", "describe the stages that have no text, in every language; DATA is assets/Data", StageTexts.Write),
        new("dismiss", "close the windows that greet a player in the lobby", Dismiss),
        new("skiplessons", "the player has had all lessons already; from the lobby on", LessonSteps.Skip),
        new("follow LESSON [DIR]", "do what the guide says until that lesson is over; in DIR a picture of each step", LessonSteps.Follow),
        new("key escape", "press a key", PressKey),
        new("type TEXT", "into the text field that has the focus", TypeText),
        new("shot FILE.png", "a picture of the screen", (stage, words) => stage.Shoot(words.Rest())),
        new("film DIR|off [S]", "from here on a picture every 0.1 s, or every S seconds", Film),
        new("record FILE.wav", "all that is heard from here on, and how loud it is", (stage, words) => stage.Record(words.Rest())),
        new("tree [NAME]", "the shown widgets, all or below one", (_, words) => Console.Write(ShownTree.Describe(words.HasMore ? words.Rest() : null))),
        new("value PATH", "a value of the game, such as Player.coins", (_, words) => Console.WriteLine(GameValue.Write(GameValue.Read(words.Next("path"))))),
        new("call PATH [ARGUMENT ...]", "call the game, such as VeskUI_Popup_Control.ShowGeneralPopup YesNo 9", (_, words) => GameValue.Call(words.Next("path"), words.Rest())),
        new("set PATH VALUE", "change a value of the game: set GameData.Distance 20", (_, words) => GameValue.Set(words.Next("path"), words.Rest())),
        new("sendjson KIND", "a small screen that sends the older bucks requests: 0 a total or a purchase, 3 the player, 5 an item", GameJsonParse.Open),
        new("scene NAME", "load a scene alone", (stage, words) => LoadScene(stage, words.Next("name"))),
        new("gallery DIR [TARGETS]", "every template, scene, place, sprite, model, text and sound; and the pictures of a second folder beside their matches", Gallery.Write),
        new("sounds DIR", "every sound as a file, and a table of their measures", (_, words) => SoundSheet.Export(words.Rest())),
        new("languages DIR", "from the lobby on: the main screens and all templates in every language on one sheet, and the texts that are cramped", LanguageSheet.Write),
        new("kit DIR", "all interface art by name, on sheets", (_, words) => KitSheet.Write(words.Rest(), 1.5f)),
        new("model NAME FILE.png [YAW] [PITCH]", "a picture of one model, turned by degrees", ModelPictures.One),
        new("jump FILE.png MAP FISH ROD [light] [calm]", "a staged jump: jump a.png 101 FS_005 ROD_106", FightPicture.Write),
        new("renderer light|full", "how the 3D world is drawn from the next map on", ChooseRenderer),
        new("places DIR [MAPS] [light] [fight] [time]", "pictures of the fishing maps", PlacePictures.Write),
        new("waters DIR", "from the lobby on: each water as lobby, card and place on one sheet", WaterSheet.Write),
        new("models DIR [FS|ROD|LINE|LURE]", "all models or one family, on sheets", ModelPictures.Sheets),
        new("bench", "how fast everything is", (stage, _) => Bench.Run(stage)),
        new("benchdraws", "the same for pictures alone; with GALLIUM_NOOP=1, without the driver's work", (stage, _) => Bench.RunDraws(stage)),
    ];

    /// <summary>
    /// The line must hold at least one word. For "press 160_Shop_btn" the step named press runs
    /// with the single word 160_Shop_btn; names are compared with their case.
    /// </summary>
    public static void Do(Stage stage, string line)
    {
        // Several spaces in a row count as one, so a step can't tell how many there were.
        var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
        var step = All.FirstOrDefault(step => step.Name == words[0]) ?? throw new StepFailed($"there is no step '{words[0]}'");
        step.Run(stage, new Words(words[1..]));
    }

    static void Until(Stage stage, Words words)
    {
        var kind = words.Next("scene, state, shown or value");
        var name = words.Next("a name");
        // The words are taken once, here, but the condition is asked again while the game plays
        // on. "value" takes its comparison and its value at this point, so that only the time
        // limit is left for Within.
        Func<bool> isSo = kind switch
        {
            "scene" => () => Scenes.IsLoaded(name),
            "shown" => () => Find(name) is not null,
            "state" => () => GameValue.Compare(GameValue.Read("StateManager.gameState"), "=", name),
            "value" => Comparison(name, words.Next("a comparison"), words.Next("a value")),
            _ => throw new StepFailed($"'until {kind}' is not understood"),
        };
        var seconds = words.Within();
        if (!stage.RunUntil(isSo, seconds))
            throw new StepFailed($"not so after {seconds} s" + (kind == "scene" ? $"; loaded: {string.Join(", ", Scenes.Loaded.Select(s => s.Name))}" : ""));
    }

    /// <summary>
    /// Reads the path anew at each call; a value read outside the lambda would stay as it was at
    /// the start.
    /// </summary>
    static Func<bool> Comparison(string path, string relation, string wanted) =>
        () => GameValue.Compare(GameValue.Read(path), relation, wanted);

    static void SetClock(Stage stage, Words words)
    {
        var first = words.Next("an hour");
        // TryParse also takes a bare number for an enum value, so "5" would pass as a day; the
        // test for a letter prevents that. "Sunday 23:58" gives Sunday and leaves the hour for the
        // next word, while "23:58" gives no day and is the hour itself.
        var day = Enum.TryParse<DayOfWeek>(first, ignoreCase: true, out var named) && char.IsLetter(first[0]) ? named : default(DayOfWeek?);
        // The format wants two digits on both sides and an hour of the day: 07:05 passes, 7:05 and
        // 24:00 don't.
        if (!TimeSpan.TryParseExact(day is null ? first : words.Next("an hour"), @"hh\:mm", null, out var hour))
            throw new StepFailed("an hour is written like 23:58");
        stage.Clock.GoOnTo(hour, day);
        // One tick lets the game notice the new hour before the next line of the script.
        stage.Tick();
    }

    static void Press(Stage stage, Words words)
    {
        // Takes all remaining words, so a name may contain spaces.
        var name = words.Rest();
        // Find sees only shown widgets. When it has none, the whole scene tree is searched, to
        // tell a hidden object from a misspelt name.
        var widget = Find(name) ?? throw new StepFailed(Scenes.AllRoots().Any(root => root.Name == name || root.FindDeep(name) is not null)
            ? $"'{name}' is hidden"
            : $"there is no '{name}'");
        if (!TryPress(stage, widget, out var obstacle))
            throw new StepFailed($"'{name}' is {obstacle}");
    }

    /// <summary>False when a finger can't press it; the obstacle tells why.</summary>
    public static bool TryPress(Stage stage, Widget widget, out string obstacle)
    {
        // The centre of the widget, in units from the centre of the screen; half the width and
        // height are therefore the limits below.
        var at = Vector2.Transform(Vector2.Zero, widget.Place);
        // The first arm that fits wins, so the tree is asked for a hit only when the widget is
        // enabled and its centre is on the screen. No hit at all means that something clips it,
        // another widget means that this one lies on top, and an empty text means a free way.
        obstacle = widget switch
        {
            { TakesInput: false } or Button { IsDisabled: true } => "disabled",
            _ when MathF.Abs(at.X) > Screen.Width / 2 || MathF.Abs(at.Y) > Screen.Height / 2 => "off the screen",
            _ => UiTree.Hit(at) is not { } hit ? "cut off by its list" : hit != widget ? $"covered by {hit.Object}" : "",
        };
        // Nothing has been posted yet, so a refused press leaves the game as it was.
        if (obstacle != "")
            return false;
        stage.Press(at);
        return true;
    }

    /// <summary>By name or by the end of its path; one that takes presses before one that doesn't, and of several the uppermost.</summary>
    static Widget? Find(string name) => UiTree.Shown.Reverse()
        .Where(widget => widget.Object.Name == name || widget.Object.ToString().EndsWith("/" + name, StringComparison.Ordinal))
        .OrderByDescending(widget => widget.TakesInput)
        .FirstOrDefault();

    /// <summary>
    /// Arguments are evaluated from left to right, which is what takes the words as X1 Y1 X2 Y2 S.
    /// </summary>
    static void Swipe(Stage stage, Words words) => stage.Swipe(Point(words), Point(words), words.Number("seconds"));

    static void Finger(Stage stage, Words words)
    {
        // Builds the name of the input kind: "down" becomes Pointerdown and matches PointerDown,
        // as case is ignored.
        if (!Enum.TryParse<InputKind>("Pointer" + words.Next("down, move or up"), ignoreCase: true, out var kind))
            throw new StepFailed("a finger can go down, move and up");
        Input.Post(new(kind, Point(words)));
        // Only one tick and no release: after "finger down" the finger stays down through the
        // following steps until "finger up".
        stage.Tick();
    }

    static Vector2 Point(Words words) => new(words.Number("x"), words.Number("y"));

    static void Film(Stage stage, Words words)
    {
        var folder = words.Next("a folder, or off");
        // A null folder ends the filming; without a second word a picture is taken every 0.1 s.
        stage.Film(folder == "off" ? null : folder, words.HasMore ? words.Number("seconds") : 0.1);
    }

    static void ChooseRenderer(Stage stage, Words words)
    {
        _ = stage.Window; // both ways draw into one
        WorldView.Choose(words.Next("light or full") == "light");
    }

    static void Dismiss(Stage stage, Words words)
    {
        // Gives the greeting windows time to appear, or the first test could find none and end too
        // early.
        stage.Run(1.5f);
        // Closes one window per round and waits again, since another may follow it. After 20
        // presses with a window still open it gives up, so a window that ignores escape can't hold
        // the script forever.
        for (var presses = 0; VeskUI_Control.instance.UI_Root_prefab_Popup.Children.Any(popup => popup.ActiveSelf); presses++)
        {
            if (presses == 20)
                throw new StepFailed("a window stays open");
            PressKey(stage, new Words(["escape"]));
            stage.Run(1.5f);
        }
    }

    static void PressKey(Stage stage, Words words)
    {
        var name = words.Next("a key");
        if (!Enum.TryParse<Key>(name, ignoreCase: true, out var key))
            throw new StepFailed($"there is no key '{name}'");
        Input.Post(new(InputKind.KeyDown, Key: key));
        // The key is down for one tick before it is released, so the game sees both changes in
        // separate steps.
        stage.Tick();
        Input.Post(new(InputKind.KeyUp, Key: key));
        stage.Run(0.05f);
    }

    static void TypeText(Stage stage, Words words)
    {
        // Goes by text elements, not by chars: a letter with a combining accent, or an emoji of
        // two chars, arrives as one input and isn't torn apart.
        for (var letters = StringInfo.GetTextElementEnumerator(words.Rest()); letters.MoveNext();)
            Input.Post(new(InputKind.Text, Text: (string)letters.Current));
        stage.Run(0.05f);
    }

    static void LoadScene(Stage stage, string name)
    {
        // Checked before loading, so that a misspelt name is answered with the list of scenes.
        if (!Scenes.Names.Contains(name))
            throw new StepFailed($"there is no scene '{name}'; there are: {string.Join(", ", Scenes.Names)}");
        Scenes.LoadAlone(name);
        // Loading needs ticks to go on, so the game is played until the scene is there, for at
        // most 60 s of game time.
        stage.RunUntil(() => Scenes.IsLoaded(name), 60);
    }
}
