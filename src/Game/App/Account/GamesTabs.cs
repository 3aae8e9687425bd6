/*
 * Adds the two tabs that the achievements and leaderboard pages share; pressing the other page's
 * tab destroys the current page and has SocialMgr show the other.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The pages of the games service lead to each other.</summary>
static class GamesTabs
{
    public const int Achievements = 0, Leaderboard = 1;

    public static void Build(SceneObject page, int own)
    {
        var bar = page.Tabs(button =>
        {
            var isBoard = button.Name == "3_Leaderboard";
            // Equal means that the tab of the open page was pressed: with own at 0, the
            // achievements tab gives false == false and nothing happens.
            if (isBoard == (own == Leaderboard))
                return;
            Objects.Destroy(page);
            if (isBoard)
                SocialMgr.Instance!.ShowLeaderboard();
            else
                SocialMgr.Instance!.ShowAchivement();
        }, ("3_Achievements", "icon/medal_blue", static texts => texts.GetAchievements()), ("3_Leaderboard", "icon/trophy_gold", static texts => texts.GetAccount(7)));
        bar.Selected = own;
    }
}
