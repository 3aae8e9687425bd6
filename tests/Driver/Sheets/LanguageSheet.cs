/*
 * Visits the lobby's doors and then the templates in each language, takes pictures and prints
 * which labels are squeezed or overlap. Visit opens a door, shoots, looks and goes back, and the
 * templates get the same Report as a callback. Report prints what Cramped finds, and both passes
 * share one set of known problems, so a repeated one is printed once. The script has to be in the
 * lobby when this starts.
 */
using Ostrelle.Engine;
using Ostrelle.Game;

namespace Ostrelle.Driver;

/// <summary>One row for each screen and one column for each language, to see what a longer word does to its neighbours.</summary>
static class LanguageSheet
{
    /// <summary>
    /// The smallest drawn letter size, the smallest share of its own size that a text may be shrunk
    /// to, and how far two boxes may overlap on both axes before it counts.
    /// </summary>
    const float SmallestText = 10.5f, SmallestFit = 0.7f, Overlap = 3;

    /// <summary>What is pressed in the lobby to get there. A beginner finds some doors missing or locked; they are left out.</summary>
    static readonly string[] Doors =
    [
        "", "160_Inven_btn", "160_Shop_btn", "162_Aqua_btn", "160_Gacha_btn", "197_album_btn", "197_friend_btn", "197_inbox_btn", "164_Mission_btn",
        "164_DailyAlbum_btn", "164_MemberShip_btn", "197_package1_btn", "164_Chams_btn", "197_etc_btn", "197_etc_btn 147_Option_btn",
        "197_etc_btn 149_Attend_btn", "167_info_btn", "166_Plus_btn_coin", "166_Plus_btn_bucks", "166_Plus_btn_ticket", "164_EventGoldFish_btn",
        "164_BingoEvent_btn", "164_MarbleEvent_btn", "164_RouletteEvent_btn", "7_Btn_Road", "7_Btn_GoFishing", "7_Btn_Contest_Open", "7_Btn_Rival",
        "7_Btn_TimeAttack",
    ];

    public static void Write(Stage stage, Words words)
    {
        var folder = words.Rest();
        var known = new HashSet<string>();
        // now and then an offer would lie over a shop
        var offers = SpecialPackageMgr.Instance!;
        offers.OnClickNoMoreToday(offers.Object);
        // Keeps the languages whose text is packaged. The game wants the position in langStrPath,
        // not in this shorter list, hence the IndexOf below.
        var languages = GlobalData.langStrPath.Distinct().Where(static name => Packaged.Text("Data/UI_SystemFont/" + name) is not null).ToArray();
        foreach (var language in languages)
        {
            VeskUI_Control.instance.ChangeLanuage(Array.IndexOf(GlobalData.langStrPath, language));
            // Where is lazy: each door is tested just before its visit, when the one before has
            // been left and dismissed.
            foreach (var door in Doors.Where(IsOpen))
                Visit(stage, door, Path.Combine(folder, language, $"0_{door}.png"), () => Report(language, known));
        }
        foreach (var language in languages)
        {
            GlobalData.AppLanguage = Array.IndexOf(GlobalData.langStrPath, language);
            Gallery.Templates(stage, Path.Combine(folder, language), () => Report(language, known));
        }
        // The files of the first language name the rows. For each name the same file of every
        // language follows, and with as many columns as languages each row shows one screen.
        var names = Directory.GetFiles(Path.Combine(folder, languages[0])).Select(Path.GetFileName).Order(StringComparer.Ordinal);
        ContactSheet.Write([.. names.SelectMany(name => languages.Select(language => Path.Combine(folder, language, name!)))], Path.Combine(folder, "languages.png"), languages.Length);
    }

    /// <summary>
    /// Asks only for the first button of a door, since a second one, as in "197_etc_btn
    /// 147_Option_btn", is looked for after the first press.
    /// </summary>
    static bool IsOpen(string door) => door == ""
        || UiTree.Shown.Any(widget => widget.Object.Name == door.Split(' ')[0]) && !UiTree.Shown.Any(widget => widget.Object.Name == "Lock_" + door);

    /// <summary>
    /// The empty door is the lobby itself: nothing is pressed and there is nothing to leave with
    /// escape. The look comes before the escape, while the labels of the picture are still shown.
    /// </summary>
    static void Visit(Stage stage, string door, string picture, Action look)
    {
        foreach (var button in door.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            Steps.Do(stage, $"press {button}");
            stage.Run(0.5f);
        }
        stage.Run(1);
        stage.Shoot(picture);
        look();
        if (door != "")
            Steps.Do(stage, "key escape");
        Steps.Do(stage, "dismiss");
    }

    static void Report(string language, HashSet<string> known)
    {
        // The language is part of the key, so the same problem is told once for each language.
        foreach (var problem in Cramped())
            if (known.Add(language + problem))
                Console.WriteLine($"{language}: {problem}");
    }

    /// <summary>A window covers what lies below it, so only neighbours can be in each other's way.</summary>
    static IEnumerable<string> Cramped()
    {
        var labels = UiTree.Shown.OfType<Label>().Where(static label => label.FinalAlpha > 0.3f && label.Text != "").ToList();
        // Below 0.7 a label is reported at any size. Above that it must be shrunk and end up
        // small: size 14 at 0.74 is drawn at 10.36 and reported, while size 10 at a fit of 1 was
        // meant to be so.
        foreach (var label in labels.Where(static label => label.Fit < SmallestFit || label.Fit < 1 && label.Style.Size * label.Fit < SmallestText))
            yield return $"{label.Object} is drawn at {label.Fit:P0}: {label.Text}";
        // Skipping up to the label itself compares each pair once and no label with itself.
        foreach (var (at, label) in labels.Index())
            foreach (var other in labels.Skip(at + 1).Where(other => other.Object.Parent == label.Object.Parent && Touch(label, other)))
                yield return $"{label.Object} and {other.Object} overlap: {label.Text} | {other.Text}";
    }

    static bool Touch(Label one, Label other)
    {
        var (a, b) = (Box(one), Box(other));
        // Y points up, so the common height runs from the higher bottom to the lower top. Boxes
        // from 0 to 50 and from 48 to 90 share only 2 and pass.
        return Math.Min(a.Right, b.Right) - Math.Max(a.Left, b.Left) > Overlap && Math.Min(a.Top, b.Top) - Math.Max(a.Bottom, b.Bottom) > Overlap;
    }

    /// <summary>Where the letters are; a line is higher than they are.</summary>
    static (float Left, float Right, float Bottom, float Top) Box(Label label)
    {
        var (place, size) = (label.Place, label.Measure());
        // Takes the air between lines off the measured height: for size 20, a fit of 1 and a line
        // height of 1.25 that is 20 * 0.5 = 10.
        var (width, height) = (size.X * place.M11, (size.Y - label.Style.Size * label.Fit * (label.LineHeight - 0.75f)) * place.M22);
        // Place holds the centre of the label, and the text starts by its alignment: at scale 1, a
        // text 60 wide, right-aligned in a label of 100, runs from -10 to 50 around it.
        var left = place.M31 + label.Align switch
        {
            TextAlign.Left => -label.Width / 2 * place.M11,
            TextAlign.Right => label.Width / 2 * place.M11 - width,
            _ => -width / 2,
        };
        return (left, left + width, place.M32 - height / 2, place.M32 + height / 2);
    }
}
