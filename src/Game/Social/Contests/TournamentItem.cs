/*
 * Lays out one card of the running schedule and answers its buttons. Build draws target, cup,
 * place and time, then gives the player's own contest the buttons for fishing and ranking, and the
 * others a short note. A press goes through OnclickButton, which first makes the card's contest
 * the current one, because GoTournament and the ranking window read it from there.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>A contest of now: what to catch where and when, and for the player's own the way in.</summary>
public sealed class TournamentItem : Component
{
    /// <summary>
    /// Pitch is Height plus a gap of 8 and has to change with it; the card of kind 2 sits at 290 -
    /// 2 * 192 = -94.
    /// </summary>
    const float Width = 592, Height = 184, Pitch = 192, First = 290;
    const float TextX = -106, ButtonY = -58;

    int index;

    public static void Build(SceneObject rows, TournamentData contest, int own)
    {
        var row = rows.Group($"Tournament_Item_new_{contest.tKind}", (0, First - contest.tKind * Pitch));
        var item = row.Add<TournamentItem>();
        // Load numbers the sorted schedule from 0, so the kind is also the position that
        // SetCurrentTournament expects.
        item.index = contest.tKind;
        var isOwn = contest.tKind == own;
        row.Sprite("Card", isOwn ? "card/selected" : "card", default, Width, Height);
        BuildTarget(row.Group("Target", (-202, 2)), contest);
        Line(row, "labContestKind", ContestTexts.Cup(contest.tKind), (TextX, 66), TextStyles.Head with { Size = 24 }, ContestTexts.Icon(contest.tType), 40);
        row.Label("labContestCondition", ContestTexts.Stages(contest.tKind), (282, 68), TextStyles.Caption with { Size = 16 }, 180, align: TextAlign.Right);
        var target = ContestRules.IsForOneFish(contest.tType) ? Texts.getFishName(contest.tFish) : Texts.GetRoadAdd(28);
        row.Label("labTitle", Hub.m_SourceTextData.Pair(ContestTexts.Task(contest.tType), target), (TextX, 30), TextStyles.Body, 388, align: TextAlign.Left);
        Line(row, "labPlaceValue", Hub.m_SourceTextData.Get_MapNameOrg(contest.tMap), (TextX, -5), TextStyles.Soft with { Size = 17 }, "icon/anchor", 24);
        Line(row, "labTimeValue", ContestTexts.Times(contest), (96, -5), contest.tIsOpen ? TextStyles.Good with { Size = 18 } : TextStyles.Soft, "icon/clock", 24);
        // Cards before the player's own get text 29 and those after it text 30; with no own
        // contest (-1) no card matches and the note stays empty.
        if (isOwn)
            item.BuildWayIn(row, contest.tIsOpen);
        else
            row.Label("labImpossibleEnter", own < 0 ? "" : Texts.GetRoadAdd(contest.tKind < own ? 29 : 30), (TextX, ButtonY), TextStyles.Soft with { Size = 16 }, 250, 50, TextAlign.Left);
        item.Button(row, "10_BTN_reward", 221, Texts.GetPrizes(), ButtonSkins.Yellow);
    }

    /// <summary>Begins at its place, as all lines of the card do.</summary>
    static void Line(SceneObject row, string name, string text, (float X, float Y) at, TextStyle style, string icon, float size)
    {
        // Icons are placed by their centre: at -106 with size 40 the icon is centred at -86, and
        // the text starts at -60 with 146 of the 186 left for it.
        row.Icon(name + "Icon", icon, (at.X + size / 2, at.Y), size);
        row.Label(name, text, (at.X + size + 6, at.Y), style, 186 - size, align: TextAlign.Left);
    }

    void BuildWayIn(SceneObject row, bool isOpen)
    {
        Button(row, "10_BTN_GoFishing", -45, Texts.GetLang_Tournament(2), ButtonSkins.Coral).IsDisabled = !isOpen;
        Button(row, "10_BTN_ranking", 88, Texts.GetRanking(), ButtonSkins.Sea).IsDisabled = !isOpen;
    }

    Button Button(SceneObject row, string name, float x, string text, ButtonSkin skin)
    {
        var button = row.Button(name, text, (x, ButtonY), skin, 122, 50);
        button.Pressed = OnclickButton;
        return button;
    }

    static void BuildTarget(SceneObject target, TournamentData contest)
    {
        // A contest for no single fish, or a fish without a load path, shows the picture of its
        // waters instead of a model.
        if (!ContestRules.IsForOneFish(contest.tType) || GlobalData.Instance().GetFishLoadPathFromID(contest.tFish) is not { } fish)
        {
            target.Sprite("sprMap", $"stage_{contest.tMap}", default, 168, 160);
            return;
        }
        target.Sprite("Water", "showcase/sea", default, 168, 160);
        var model = target.Group("fishPoint").Add<ModelView>();
        model.SetSize(154, 120);
        (model.Model, model.Rotation) = (fish.prefabPath, fish.fishAlbumRotation);
    }

    public void OnclickButton(SceneObject button)
    {
        var contests = Hub.mTournamentDataMgr;
        contests.SetCurrentTournament(index);
        var map = contests.CurrentTournament!.tMap;
        switch (button.Name)
        {
            case "10_BTN_GoFishing": Hub.tournamentMgr.GoTournament(); break;
            // 0 asks for the running contest; the card of a finished one sends 1.
            case "10_BTN_ranking": Server.ReqTournamentRaking(map, 0); break;
            case "10_BTN_reward": Server.ReqTournamentPrize(map); break;
        }
    }
}
