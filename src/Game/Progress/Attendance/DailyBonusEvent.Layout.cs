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
        var x = (place % Columns - (Columns - 1) / 2f + (isLast ? 0.5f : 0)) * Pitch;
        var width = isLast ? 2 * Pitch - 8 : Pitch - 8;
        var cell = window.Sprite($"Day_{present.day}", isLast ? "card/selected" : "card", (x, 68 - place / Columns * (CellHeight + 10)), width, CellHeight).Object;
        var item = cell.Add<AttendItem>();
        cell.Label("labDateCount", Hub.m_UI_SystemFont.GetSpecialDaily(1).Replace("{0}", $"{present.day}"), (0, 56), TextStyles.Body, width - 16);
        var reward = RewardIconMgr.Build(cell, "rewardMgr", (0, -12), isLast ? 92 : 76);
        reward.SetIcon(present.rewardItemType, present.rewardItemAmount);
        item.Present = reward.Icon;
        var stamp = cell.Icon("goCheck", "icon/stamp", (0, -4), 86);
        item.goCheck = stamp.Object;
        item.Landing = stamp.Object.Add<TweenScale>();
        (item.Landing.From, item.Landing.Duration, item.Landing.Ease) = (new(3, 3, 1), 0.25f, Eases.QuadIn);
        item.Fading = stamp.Object.Add<TweenAlpha>();
        (item.Fading.From, item.Fading.Duration) = (0, 0.2f);
        return item;
    }
}
