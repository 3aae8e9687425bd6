/*
 * Builds the bingo window as a template and wires its controls to BingoEventPopup's handlers.
 * Build makes the hull first, then the two board pictures, the 25 squares, the ticket row and the
 * card for the chosen square. Counts and goals stay blank or zero here; Show fills them when the
 * pictures have loaded.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public sealed partial class BingoEventPopup
{
    /// <summary>
    /// SquareSize and SquarePitch are measured on the board art; Scale brings them to the 440 units
    /// of the shown board, so the squares stay over the picture.
    /// </summary>
    const float BoardSize = 440, BoardY = 92, SquareSize = 94, SquarePitch = 104, Scale = BoardSize / EventArt.Size;
    const int Kinds = 7;
    const float GoalPitch = 44;

    [Template("Assets/AB_Prefab/Popup2/BingoEvent")]
    static SceneObject Build()
    {
        var popup = Hull<BingoEventPopup>("BingoEvent", 900, static texts => texts.GetFishBingo(), "grape");
        var window = popup.eventWindow;
        window.RoundButton("2_how_btn", "sign/question", (-266, 420), "sun", 46).Pressed = popup.OnClickHelp;
        window.Segments("Tabs", (0, 348), 420, Texts.GetBingo(2), Texts.GetBingo(3)).Changed = popup.ChangeTab;
        // Both pictures share one place and size, so ChangeTab keeps just one of them active.
        popup.Texture_body1 = Board("Texture_body1");
        popup.Texture_body2 = Board("Texture_body2");
        popup.bingoItems = [.. Enumerable.Range(0, Squares).Select(place => popup.BuildSquare(window, place))];
        popup.BuildTickets(window);
        popup.BuildTarget(window.Card("Target", (0, -274), 556, 156).Object);
        popup.BuildTime(-378);
        window.Label("labToMail", "", (0, -412), TextStyles.Caption, 540).Says(static texts => texts.GetBingo(9));
        popup.mGearReward = GearRewardInfo.Build(popup.Object);
        return popup.Object;

        Picture Board(string name)
        {
            var board = window.Group(name, (0, BoardY)).Add<Picture>();
            board.SetSize(BoardSize, BoardSize);
            return board;
        }
    }

    BingoEventItem BuildSquare(SceneObject window, int place)
    {
        // Places run row by row from the top left. Place 0 is two pitches left and two up; place 7
        // is in the middle column, one row up, so x = 0 and y = 92 + 104 * Scale.
        var at = ((place % 5 - 2) * SquarePitch * Scale, BoardY + (2 - place / 5) * SquarePitch * Scale);
        // ClickItem parses this name back into the place, so it must stay a plain number.
        var area = window.Area($"{place}", at, SquareSize * Scale, SquareSize * Scale);
        (area.TakesInput, area.Pressed) = (true, ClickItem);
        var square = area.Object.Add<BingoEventItem>();
        square.goDone = area.Object.Icon("goDone", "icon/done", (18, -18), 40).Object;
        square.goFocus = area.Object.Sprite("goFocus", "spotlight", default, 86, 86).Object;
        square.goFocus.SetActive(false);
        square.goComplete = area.Object.RedDot("goComplete", (30, 30)).Object;
        return square;
    }

    void BuildTickets(SceneObject window)
    {
        window.Sprite("Tickets", "inset", (0, -162), 556, 54);
        labMyTickets = new Label[Kinds];
        for (var kind = 0; kind < Kinds; kind++)
        {
            // Seven columns centred on 0: kind 0 lies at -234 and kind 6 at 234. Kinds count from
            // 0 here, but ticket numbers count from 1.
            var x = (kind - 3) * 78;
            window.Icon($"Ticket_{kind}", $"bingo_{kind}", (x - 16, -162), 42);
            labMyTickets[kind] = window.Label($"labMyTickets_{kind}", "0", (x + 20, -162), TextStyles.Value with { Size = 18 }, 32);
        }
    }

    void BuildTarget(SceneObject card)
    {
        iconMgr = RewardIconMgr.Build(card, "iconMgr", (-212, 0), 88);
        InfoBtn = card.RoundButton("2_info_btn", "sign/info", (-166, 46), "sky", 36);
        InfoBtn.Pressed = OnClickGearReward;
        // The three rows start on one spot, and SetTarget spreads them by the number of goals.
        targetItem = [.. Enumerable.Range(0, 3).Select(i => card.IconText($"targetItem_{i}", "", (-20, 0), TextStyles.Value with { Size = 20 }, "bingo_0", 44, 190))];
        targetitemBingo = card.Label("targetitemBingo", "", (-20, 0), TextStyles.Body with { Size = 20 }, 220, 110);
        Receive = card.Button("2_receive_btn", "", (188, 2), ButtonSkins.Green, 148, 62).Says(static texts => texts.GetStringByKey("Receive_Txt"));
        Receive.Pressed = OnClickBuy;
        goComplete = card.Icon("goComplete", "icon/stamp", (188, 0), 92).Object;
    }
}
