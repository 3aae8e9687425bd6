/*
 * Shows the ranking by experience, with the player's own rank in a strip above it. Build lays out
 * an empty list, and Start asks the server for the rows and fills both from the one reply.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The games service's leaderboard: who has gathered the most experience.</summary>
public sealed class LeaderboardPage : Component
{
    public const string Folder = "Assets/AB_Prefab/Popup2/", Name = "Leaderboard";

    UIDraggablePanel2 list = null!;
    Label own = null!;
    /// <summary>
    /// The list's callback reads this by index, so it has to be set before Init gets the count.
    /// </summary>
    List<ChampsRankData> rows = [];

    [Template(Folder + Name)]
    static SceneObject Build()
    {
        var root = Ui.Page(Name, static texts => texts.GetAccountTitle(), "2_X_btn", static _ => Living<LeaderboardPage>.One?.Close());
        var page = root.Add<LeaderboardPage>();
        GamesTabs.Build(root, GamesTabs.Leaderboard);
        var strip = root.Sprite("Own", "inset", (0, 290), PersonCard.Width, 56).Object;
        strip.Label("Experience", "", (-272, 0), TextStyles.Soft, 250, align: TextAlign.Left).Says(static texts => texts.GetPlayerInfo(2));
        page.own = strip.Label("own", "", (272, 0), TextStyles.Value, 260, align: TextAlign.Right);
        page.list = PersonCard.List(root, "Ranking", -102, 712, ChanpionRankItem.Build());
        return root;
    }

    /// <summary>Only members see it.</summary>
    public override void Start() => Server.Ask(this, 4104, new Json_4104 { mark = SocialMgr.ExperienceBoard }, reply =>
    {
        rows = reply.Read<Result_4104>().data.list;
        // The player may be missing from the rows. Then the strip stays blank and each item gets 0
        // as the player's rank.
        var mine = rows.Find(static row => PersonCard.IsPlayer(row.uIndex));
        own.Text = mine is null ? "" : PersonCard.RankText(mine.ranking);
        list.Init(rows.Count, (item, index) => item.Target.Get<ChanpionRankItem>()!.SetInfo(rows[index], mine?.ranking ?? 0));
    }, static _ => { });

    void Close() => Objects.Destroy(Object);
}
