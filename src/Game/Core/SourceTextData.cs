/*
 * Hands out shared texts from one TextTable, which Created must load before a getter is used. Many
 * getters only look up a key; others fill placeholders, choose a key by a setting or take an entry
 * of a list. A text that is missing in the current language and in English comes back empty, not
 * null.
 */
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Texts that belong to no screen: units, map names, words of time, gear labels, reminders.</summary>
public sealed class SourceTextData : Component
{
    const int Imperial = 2;
    TextTable root = null!;

    public override void Created() => changeSourceTextData();

    /// <summary>
    /// Call it again after a change of language: the table picks its file when it loads and keeps
    /// the texts it has already given out.
    /// </summary>
    public void changeSourceTextData() => root = TextTable.Load("Data/SourceText/");

    public string Get_TEN() => root["TEN"];
    public string Get_STR() => root["STR"];
    /// <summary>
    /// The imperial setting gives a fixed "ft" in every language; other settings take the unit from
    /// the table.
    /// </summary>
    public string GetFt() => SettingData.Instance.unitDistance == Imperial ? "ft" : root["Ft"];
    public string GetLbs() => SettingData.Instance.unitWeight == Imperial ? "Lbs" : root["Lbs"];
    public string Get_ICOSTH() => root["IncreasedChanceOfSetTheHook"];
    public string Get_SetTheHookTime() => root["SetTheHookTime"];
    public string Get_IRP() => root["IncreasedReelPerformance"];
    public string Get_ItemGet() => root["ItemGet"];
    public string Get_Login_Facebook() => root[GlobalData.Instance().m_iServer_FBState_Ad == 0 ? "LoginFacebook_ios" : "LoginFacebook"];
    public string Get_Login_Guest() => root["LoginGuest"];
    public string Get_Purchase() => root["Purchase"];
    public string Get_Recommend() => root["Recommend"];
    public string Get_RecommendStr() => root["RecommendStr"];
    public string Get_Repair_Bucks(int costValue) => root["RepairBucks"].Replace("#", $"{costValue}");
    public string Get_Repair_Coins(int costValue) => root["RepairCoins"].Replace("#", $"{costValue}");
    public string Get_Free() => root["Free"];
    public string Get_UnknownText() => root["UnknownText"];
    public string Get_MainQuest() => root["MainQuest"];
    public string Get_SubQuest() => root["SubQuest"];
    public string GetAlarmMsg() => root["Alarm"];
    public string GetTournamentAlarmMsg() => root["Alarm_Contest"];
    public string GetGotchaAlarmMsg() => root["Alarm_Gacha"];
    public string GetSyncError() => root["SyncError"];
    public string GetByBucks() => root["By_Bucks"];
    public string GetByCoins() => root["By_Coin"];
    public string GetLevelTxt() => root["Level"];

    /// <summary>
    /// The marks are replaced in turn, so a "*" or "$" inside mRank would itself be replaced by a
    /// later step.
    /// </summary>
    public string Get_GoFishing(int costValue, string mRank, string mUnlockRank) =>
        root["GoFishing"].Replace("#", mRank).Replace("*", mUnlockRank).Replace("$", $"{costValue}");

    /// <summary>Any text by its key; the draw's screens and the login have their own.</summary>
    public string GetGotchaTime(string key) => root[key];

    /// <summary>A word and what it says, such as "Time left: 3 h"; the colon differs.</summary>
    public string Pair(string name, string value) => root["Pair"].Replace("{0}", name).Replace("{1}", value);

    /// <summary>Maps count from 101.</summary>
    public string Get_MapNameOrg(int idx) => root.Entry("MapName", Math.Max(idx - 101, 0));
    /// <summary>
    /// Map 101 gives entry 0 and 103 entry 2; a lower number falls back to entry 0, and one past
    /// the end gives an empty text.
    /// </summary>
    public string Get_MapName(int idx, int mode = 0) => Get_MapNameOrg(idx);

    /// <summary>0 days, 1 hours, 2 minutes, 3 seconds.</summary>
    public string Get_TimeName(int kind) => root.Entry("TimeFormat", kind);
    /// <summary>
    /// Counts from 0; a kind outside the list gives an empty text.
    /// </summary>
    public string Get_EquipTxt(int kind) => root.Entry("EquipTxt", kind);
}
