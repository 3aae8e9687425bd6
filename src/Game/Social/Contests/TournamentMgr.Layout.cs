/*
 * Builds the contest window once under the given root and fills the properties that the rest of
 * the class works with, so it has to run before showTournament.
 */
using Ostrelle.Engine;
using Ostrelle.Game.Art;

namespace Ostrelle.Game;

public sealed partial class TournamentMgr
{
    public void Build(SceneObject root)
    {
        Page = Ui.Page("Tournament", static texts => texts.GetLocalString(31), "10_xBtn_tournament", OnClickTournament);
        Page.SetParent(root);
        // The order has to match SchedulePage and ResultPage, and the names are what
        // OnClickTournament compares.
        Tabs = Page.Tabs(OnClickTournament,
            ("2_Tournament_deActive", "icon/contest", static texts => texts.GetLang_Tournament(0)),
            ("2_Result_deActive", "icon/trophy", static texts => texts.GetLang_Tournament(1)));
        labEmptySchedule = Page.Label("labEmptySchedule", "", (0, 0), TextStyles.Soft with { Size = 20 }, 460, 90).Says(static texts => texts.GetLang_Tournament(12));
        mGridSchedule = Page.Scroll("Scroll_Schedule", (0, -70), 604, 772);
        mGridResult = Page.Scroll("Scroll_Result", (0, -70), 604, 772);
    }
}
