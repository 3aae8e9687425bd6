/*
 * Builds the attendance window with one cell for each present in the packaged list. Show later
 * sets the stamps and the lower message, and the window's scale tween calls OnFinishScale at its
 * end, which brings down a new stamp. Show finds cells by position, so the list must run in order
 * from day 1.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

public sealed partial class DailyBonusEvent
{
    const float Pitch = 132, CellHeight = 158;
    const int Columns = 4;

    sealed record Present(int day, int rewardItemType, int rewardItemAmount);

    [Template("Assets/AB_Prefab/NrUI/DailyBonus_Panel")]
    static SceneObject Build()
    {
        var window = Ui.Window("DailyBonus_Panel", 590, 530);
        window.Title().Says(static texts => texts.GetSpecialDaily(3));
        var bonus = window.Add<DailyBonusEvent>();
        window.Get<TweenScale>()!.Finished = bonus.OnFinishScale;
        bonus.getSound = window.Add<AudioSource>();
        bonus.getSound.Clip = AudioClips.Get("CheckStemp");
        window.Label("Subtitle", "", (0, 172), TextStyles.Soft with { Size = 20 }, 520).Says(static texts => texts.GetSpecialDaily(2));
        // the list that the server pays by
        var presents = Json.Read<List<Present>>(Packaged.Text("Data/Server/Attendance")!);
        bonus.attendItem = [.. presents.Select(present => Cell(window, present, isLast: present.day == presents.Count))];
        bonus.lowerMessage = window.Label("lowerMessage", "", (0, -218), TextStyles.Body with { Size = 19 }, 530);
        bonus.CloseButton = window.CloseButton("2_xBtn_DailyBonus", static button => Hub.OnClickBTN(button)).Object;
        return window;
    }

    /// <summary>Four days in the first row, three in the second, of which the last is twice as wide.</summary>
    static AttendItem Cell(SceneObject window, Present present, bool isLast)
    {
        var place = present.day - 1;
        // Day 1 gives (0 - 1.5) * 132 = -198. Day 7 gives (2 - 1.5 + 0.5) * 132 = 132, midway
        // between the third and fourth columns, which its width of 256 covers.
        var x = (place % Columns - (Columns - 1) / 2f + (isLast ? 0.5f : 0)) * Pitch;
        var width = isLast ? 2 * Pitch - 8 : Pitch - 8;
        // The whole-number division picks the row: days 1 to 4 stand at 68, days 5 to 7 at -100.
        var item = AttendItem.Build(window, present.day, (x, 68 - place / Columns * (CellHeight + 10)), (width, CellHeight), isLast ? 92 : 76);
        item.Reward.SetIcon(present.rewardItemType, present.rewardItemAmount);
        item.Object.Get<Sprite>()!.Name = isLast ? "card/selected" : "card";
        return item;
    }
}
