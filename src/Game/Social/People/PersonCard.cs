using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

/// <summary>A player in a list: place, picture, name and level. The right half is free for what the list is about.</summary>
public sealed class PersonCard : Component
{
    public const float Width = 592, Height = 76, Pitch = 84;

    const int LastWithMedal = 20;

    public Sprite Card { get; set; } = null!;
    public Sprite? Medal { get; set; }
    public Label Place { get; set; } = null!;
    public Label PersonName { get; set; } = null!;
    public Label Level { get; set; } = null!;
    public ProfileImageLoader Picture { get; set; } = null!;
    Label? lastPacket;

    /// <param name="nameWidth">The room for the name, up to what stands at its right.</param>
    public static PersonCard Build(SceneObject row, float width = Width, float nameWidth = 240, bool hasPlace = true, bool hasMedal = true)
    {
        var left = -width / 2;
        var picture = left + (hasMedal ? 126 : hasPlace ? 88 : 48);
        var person = row.Add<PersonCard>();
        person.Card = row.Card("Card", default, width, Height);
        person.Place = row.Label("labRanking", "", (left + 32, 0), TextStyles.Value, 46);
        if (hasMedal)
            person.Medal = row.Icon("sprTrophy", "champs_tro0", (left + 74, 1), 40);
        person.Picture = row.Add<ProfileImageLoader>();
        person.Picture.Picture = row.Icon("Picture", "avatar/none", (picture, 0), 56);
        person.PersonName = row.Label("labNickName", "", (picture + 38, 12), TextStyles.Body with { Size = 20 }, nameWidth, align: TextAlign.Left);
        person.Level = row.Label("labLevel", "", (picture + 38, -14), TextStyles.Caption with { Size = 15 }, nameWidth, align: TextAlign.Left);
        return person;
    }

    /// <param name="place">From 1; 0 for lists without places.</param>
    public void Show(int place, string name, int level, string picture, bool isOwn)
    {
        Card.Name = isOwn ? "card/selected" : "card";
        Place.Text = place > 0 ? $"{place}" : "";
        PersonName.Text = name;
        Level.Text = LevelText(level);
        Picture.SetProfileWithUrl("", picture);
        if (Medal is null)
            return;
        Medal.Object.SetActive(place is > 0 and <= LastWithMedal);
        Medal.Name = Trophy(place);
    }

    /// <summary>Experience, and when somebody was last here; for who is here now 0.</summary>
    public void ShowActivity(int experience, long lastSeen)
    {
        var at = Level.Object.LocalPosition;
        lastPacket ??= Object.Label("lastPacket", "", (at.X, -23), TextStyles.Caption with { Size = 13 }, Level.Width, align: TextAlign.Left);
        lastPacket.Text = lastSeen > 0 ? DeviceTimeZone.GetDate(lastSeen) : "";
        Level.Text += $" · XP {GlobalData.Amount(experience)}";
        // three lines stand closer than two
        PersonName.Object.LocalPosition = at with { Y = lastSeen > 0 ? 21 : 12 };
        Level.Object.LocalPosition = at with { Y = lastSeen > 0 ? -3 : -14 };
    }

    public static string Trophy(int place) => place switch { <= 3 => $"champs_tro{Math.Max(place - 1, 0)}", <= 10 => "champs_tro3", _ => "champs_tro4" };
    public static string LevelText(int level) => Texts.GetLocalString(32).Replace("##", $"{level}");
    public static string RankText(int place) => Texts.GetRival(2).Replace("@", $"{place}");

    public static bool IsPlayer(int userIndex) => userIndex == GlobalData.Instance().userIndexID;

    /// <summary>A list of rows such as this; the row is the pattern for all of them.</summary>
    public static UIDraggablePanel2 List(SceneObject page, string name, float y, float height, SceneObject row, float width = Width)
    {
        var list = page.Scroll<UIDraggablePanel2>(name, (0, y), width + 8, height);
        (list.CellWidth, list.CellHeight, list.Template) = (width, Pitch, row);
        row.SetParent(page);
        row.SetActive(false);
        return list;
    }
}
