/*
 * Acts as the games service by keeping the player's id and name in the encrypted preferences and
 * sending marks to the server. A non-empty id is what counts as signed in. Scores and achievements
 * go through Mark, and the two pages are loaded as popups.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>The games service that this game brings along: the accounts of this machine, kept by its server. Remembers who has signed in.</summary>
public sealed class HouseGames : IGamesService
{
    const string IdKey = "GamesId", NameKey = "GamesName";

    public bool IsSignedIn => PlayerId.Length > 0;
    public string PlayerId => Kept.GetText(IdKey);
    public string PlayerName => Kept.GetText(NameKey);

    static Preferences Kept => Platform.EncryptedPreferences;

    public void SignIn(bool mayAsk, Action<bool> answer)
    {
        // Asks only when nobody is signed in and asking is allowed; otherwise the present state is
        // the answer.
        if (IsSignedIn || !mayAsk)
            Platform.Later(() => answer(IsSignedIn));
        else
            SignInWindow.Ask((id, name) =>
            {
                // Closing the window gives two empty texts. Storing them leaves the player signed
                // out, so the answer is then false.
                Keep(id, name);
                Platform.Later(() => answer(IsSignedIn));
            });
    }

    public void SignOut() => Keep("", "");

    /// <summary>
    /// The fraction is cut off, so 0.5 percent becomes 0 and Mark doesn't send it.
    /// </summary>
    public void ReportAchievement(string id, double percent) => Mark(id, (long)percent, adds: 0);
    public void IncrementAchievement(string id) => Mark(id, 1, adds: 1);
    public void ReportScore(string board, long score) => Mark(board, score, adds: 0);

    public void ShowAchievements() => AssetBundleMgr.LoadABPrefab(AchievementPage.Folder, AchievementPage.Name, Hub.UI_Root_prefab_Popup);
    public void ShowLeaderboards() => AssetBundleMgr.LoadABPrefab(LeaderboardPage.Folder, LeaderboardPage.Name, Hub.UI_Root_prefab_Popup);

    static void Keep(string id, string name)
    {
        Kept.SetText(IdKey, id);
        Kept.SetText(NameKey, name);
        Kept.Save();
    }

    /// <summary>Nothing depends on the answer.</summary>
    static void Mark(string mark, long value, int adds)
    {
        if (value > 0)
            Server.Send(new(4102, new Json_4102 { mark = mark, value = value, adds = adds }) { Apply = static _ => { } });
    }
}
