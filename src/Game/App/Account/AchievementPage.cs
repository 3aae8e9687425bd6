/*
 * Builds a page with two parts: progress bars for achievements, and a logbook of counts taken from
 * GameCenterData. The logbook is complete once built, while the bars begin at zero and are filled
 * when the server answers the request made in Start.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The achievements that the games service keeps, and the logbook that this profile keeps itself.</summary>
public sealed class AchievementPage : Component
{
    public const string Folder = "Assets/AB_Prefab/Popup2/", Name = "Achievements";

    const float Pitch = 112;

    /// <summary>By the name that the service knows, with its goal.</summary>
    static readonly (string Id, string Icon, int Text, int Goal)[] Achievements =
    [
        (SocialMgr.FirstCastAchievement, "icon/medal_green", 8, 100), (SocialMgr.CastsAchievement, "icon/medal_blue", 9, 100),
    ];

    /// <summary>
    /// Runs parallel to Achievements: row i belongs to entry i, so rows have to be added in that
    /// order.
    /// </summary>
    readonly List<(ProgressBar Bar, Label Value, Sprite Done)> rows = [];

    [Template(Folder + Name)]
    static SceneObject Build()
    {
        // The page component is added only after this call, so the close handler looks it up when
        // pressed.
        var root = Ui.Page(Name, static texts => texts.GetAccountTitle(), "2_X_btn", static _ => Living<AchievementPage>.One?.Close());
        var page = root.Add<AchievementPage>();
        GamesTabs.Build(root, GamesTabs.Achievements);
        // Rows go down from 262 by Pitch: the first lies at 262, the second at 150.
        for (var i = 0; i < Achievements.Length; i++)
            page.AddRow(root, 262 - i * Pitch, Achievements[i].Icon, Texts.GetAccount(Achievements[i].Text));
        root.Label("LogbookTitle", Texts.GetAccount(10), (0, 46), TextStyles.Head with { Size = 24 }, 540);
        (string Icon, int Count)[] log =
        [
            ("icon/rod", GameCenterData.fishingCount), ("icon/album", GameCenterData.fishAlbumCount), ("icon/chest", GameCenterData.treasureBox),
            ("icon/pearl", GameCenterData.pearlCount), ("icon/can", GameCenterData.trashCanCount),
        ];
        // The labels are consecutive texts from 11 on, in the order of the log: entry 0 takes text
        // 11, entry 4 takes text 15. A new entry needs its text at the matching place.
        for (var i = 0; i < log.Length; i++)
        {
            var card = root.Card($"Log_{i}", (0, -20 - i * 82), PersonCard.Width).Object;
            card.Icon("Icon", log[i].Icon, (-248, 0), 50);
            card.Label("Label", Texts.GetAccount(11 + i), (-204, 0), TextStyles.Body with { Size = 21 }, 330, align: TextAlign.Left);
            card.Label("Value", GlobalData.Amount(log[i].Count), (268, 0), TextStyles.Value with { Size = 26 }, 120, align: TextAlign.Right);
        }
        return root;
    }

    /// <summary>A guest has none.</summary>
    public override void Start() => Server.Ask(this, 4103, null, reply =>
    {
        var marks = reply.Read<Result_4103>().data.marks;
        // Marks are matched by name, not by place in the reply. One that the reply lacks counts as
        // 0. Without a good reply the rows keep their first state.
        for (var i = 0; i < rows.Count; i++)
            Show(rows[i], marks.Find(mark => mark.name == Achievements[i].Id)?.value ?? 0, Achievements[i].Goal);
    }, static _ => { });

    void AddRow(SceneObject root, float y, string icon, string text)
    {
        var card = root.Card("Achievement", (0, y), PersonCard.Width, 102).Object;
        card.Icon("Icon", icon, (-240, 0), 74);
        card.Label("Label", text, (-188, 20), TextStyles.Head with { Size = 23 }, 380, align: TextAlign.Left);
        var bar = card.Bar("Bar", (-8, -20), 360, 18, "leaf", "bar/sand");
        rows.Add((bar, card.Label("Value", "", (268, -20), TextStyles.Value with { Size = 18 }, 84, align: TextAlign.Right), card.Icon("Done", "icon/done", (244, 20), 38)));
        // A goal of 1 with value 0 gives an empty bar and a hidden done mark until the reply
        // brings real numbers.
        Show(rows[^1], 0, 1);
    }

    static void Show((ProgressBar Bar, Label Value, Sprite Done) row, long value, int goal)
    {
        // The cast keeps the fraction that whole-number division would drop: 25 of 100 fills a
        // quarter and reads 25%. A value of 150 is cut to 1 and reads 100%.
        row.Bar.Value = Math.Min((float)value / goal, 1);
        row.Value.Text = $"{(int)(row.Bar.Value * 100)}%";
        row.Done.Object.SetActive(value >= goal);
    }

    void Close() => Objects.Destroy(Object);
}
