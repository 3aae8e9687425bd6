/*
 * Loads the text tables and answers the screens' requests for labels, messages and names from
 * them. ChangeLangeUIFontText has to run before any text is asked for, and again at each language
 * change: it replaces the root table and the tables of names, quests and tips, then raises
 * LanguageChanged. Getters for a screen fetch its section through Section, which takes it from the
 * root once and keeps it, and then pick a text by number. Getters for common words call those same
 * getters, so they follow a language change without any loading of their own.
 */
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>Every text of the screens in the current language, by section and number, and the names of fish and gear.</summary>
public sealed partial class UI_SystemFont : Component
{
    /// <summary>
    /// Filled by Section on demand and valid only for the present root, so it has to be emptied
    /// whenever root is replaced.
    /// </summary>
    readonly Dictionary<string, TextTable> sections = [];
    /// <summary>
    /// Null until ChangeLangeUIFontText has run, whatever the type says; a getter called before
    /// that throws.
    /// </summary>
    TextTable root = null!;
    /// <summary>
    /// Fish and reels have one text for an id. Rods, lines and lures have several, told apart by a
    /// position that Entry takes.
    /// </summary>
    TextTable fish = null!, reels = null!, lines = null!, lures = null!, rods = null!;
    TextTable consumableInfo = null!, consumableNames = null!;
    TextTable mainQuests = null!, dailyQuests = null!;

    /// <summary>Screens that stay while the language changes renew their labels here.</summary>
    public event Action? LanguageChanged;
    /// <summary>
    /// Turns true as soon as root is set, which is before the names and tips are read, and stays
    /// true through later language changes.
    /// </summary>
    public bool IsLoaded => root is not null;

    /// <summary>
    /// Call this once the new language is chosen. The event comes last because its listeners read
    /// their labels again at once, and by then the sections, names and tips must all be the new
    /// ones.
    /// </summary>
    public void ChangeLangeUIFontText()
    {
        // The kept sections came from the old root; left here, they would go on answering in the
        // former language.
        sections.Clear();
        root = TextTable.Load("Data/UI_SystemFont/");
        Hub.m_SourceTextData.changeSourceTextData();
        ChangeItemName();
        LanguageChanged?.Invoke();
    }

    /// <summary>
    /// These tables are read at once rather than on demand, and each lookup goes to the field
    /// itself, so replacing the field is enough to renew the names.
    /// </summary>
    void ChangeItemName()
    {
        fish = TextTable.Load("Data/FishName/");
        reels = TextTable.Load("Data/ReelName/");
        lines = TextTable.Load("Data/LineName/");
        lures = TextTable.Load("Data/LureName/");
        rods = TextTable.Load("Data/RodName/");
        consumableInfo = TextTable.Load("Data/ConsumableInfo/");
        consumableNames = TextTable.Load("Data/ConsumableName/");
        mainQuests = TextTable.Load("Data/MainQuest/Desc/");
        dailyQuests = TextTable.Load("Data/DailyQuest/Desc/");
        // The tips live in the other half of this class but depend on the language too, so they
        // are renewed along with the names.
        LoadTips();
    }

    /// <summary>
    /// Looks a section up in the root at its first use and returns the same table from then on. The
    /// name must match the key in the data exactly, as the dictionary compares upper and lower
    /// case.
    /// </summary>
    TextTable Section(string name)
    {
        if (!sections.TryGetValue(name, out var section))
            sections[name] = section = root.getJsonObject(name);
        return section;
    }

    // ---- screens

    public string GetPopup_Message(int kind) => Section("Message")[kind];
    public string GetStore_Equip(int kind) => Section("Store")[kind];
    public string GetMembership(int kind) => Section("Membership")[kind];
    public string GetPopup_Setting(int kind) => Section("Setting")[kind];
    public string GetPopup_SellFish(int kind) => Section("SellFish")[kind];
    public string GetBattle_Pause(int kind) => Section("Battle")[kind];
    public string GetResult(int kind) => Section("Result")[kind];
    public string GetQuest(int kind) => Section("Quest")[kind];
    public string GetPlayerInfo(int kind) => Section("PlayerInfo")[kind];
    /// <summary>
    /// Numbers 100 to 105 are the tips that GetPrepareTip draws from: Next(6) gives 0 to 5, added
    /// to 100. Adding a tip to the data takes a higher count there as well.
    /// </summary>
    public string GetReady_Prepare(int kind) => Section("Prepare")[kind];

    /// <summary>Any of the tips for a trip.</summary>
    public string GetPrepareTip() => GetReady_Prepare(100 + Random.Shared.Next(6));
    public string GetFishTank(int kind) => Section("FishTank")[kind];
    public string GetFriend_FacebookFriends(int kind) => Section("FacebookFriends")[kind];
    /// <summary>
    /// The data marks line breaks with a semicolon, which is turned into a real one here; a
    /// semicolon can therefore not be shown in this section.
    /// </summary>
    public string GetFriend_FishingFriends(int kind) => Section("FishingFriends")[kind].Replace(';', '\n');
    public string GetFriend_AddFriends(int kind) => Section("AddFriends")[kind];
    public string GetFriend_FriendshipPoint(int kind) => Section("FriendshipPoint")[kind];
    public string GetLang_Tournament(int kind) => Section("Tournament")[kind];
    public string GetLang_SpotAlbumQuest(int kind) => Section("SpotAlbumQuest")[kind];
    public string GetSpecialDaily(int kind) => Section("SpecialDaily7")[kind];
    public string GetLogin(int kind) => Section("Login")[kind];
    public string GetChamp(int kind) => Section("Champ")[kind];
    public string GetDailyAlbum(int kind) => Section("DailyAlbum")[kind];
    public string GetAqua(int kind) => Section("Aquarium")[kind];
    public string GetRival(int kind) => Section("RivalLeague")[kind];
    public string GetRainbowPoint(int kind) => Section("RainbowPoint")[kind];
    public string GetTimeAttack(int kind) => Section("TimeAttack")[kind];
    public string GetRivalMarble(int kind) => Section("RivalMarble")[kind];
    public string GetRivalRoulette(int kind) => Section("RivalRoulette")[kind];
    public string GetSpecialStore(int kind) => Section("SpecialStore")[kind];
    public string GetImpossibleUpgrade(int kind) => Section("ImpossibleUpgrade")[kind];
    /// <summary>
    /// Type 1 has a section of its own. Any other type, and also a missing EventManager, falls to
    /// the ordinary one, since null does not equal 1.
    /// </summary>
    public string GetGoldBarEvent(int kind) => Section(EventManager.Instance?.GetGoldBarEventType() == 1 ? "GoldBarXmas" : "EventGoldBar")[kind];
    public string GetBingo(int kind) => Section("Bingo")[kind];
    public string GetLobby(int kind) => Section("Lobby")[kind];
    /// <summary>
    /// The section is called Road, unlike the method; GetOpening takes its text 0 from here.
    /// </summary>
    public string GetLocalString(int kind) => Section("Road")[kind];
    public string GetRoadAdd(int kind) => Section("RoadAdd")[kind];
    public string GetContactUs(int kind) => Section("ContactUs")[kind];
    public string GetPopup_Reward(int kind) => Section("Reward")[kind];
    public string GetAccount(int kind) => Section("Account")[kind];
    public string GetComingSoon(int kind) => Section("ComingSoon")[kind];
    public string GetInBox(int kind) => Section("Inbox")[kind];

    /// <summary>
    /// Counts on the section being numbered from 0 without gaps: with a Count of 7 it asks for 0 to
    /// 6, in that order.
    /// </summary>
    public string[] GetDailyText() => [.. Enumerable.Range(0, Section("Daily").Count).Select(kind => Section("Daily")[kind])];

    /// <summary>A text that stands in no section.</summary>
    public string GetStringByKey(string key) => root[key];
    /// <summary>
    /// The texts from here to GetDailyMissionText stand directly in the root under a key, so they
    /// bypass the kept sections.
    /// </summary>
    public string GetPopup_Setting_Language() => root["Setting_Lang"];
    public string GetPopup_Tip() => root["Tip"];
    public string GetInBox_Gift() => root["Inbox_Gift"];
    public string GetInBox_Mail() => root["Inbox_Mail"];
    public string GetInBox_Mailwillbe() => root["Inbox_Mailwillbe"];
    public string GetInBox_Youcurrently() => root["Inbox_MailYoucurrently"];
    public string GetRepair() => root["Repair"];
    public string GetDailyMissionTitle() => root["DailyMissionTitle"];
    public string GetDailyMissionText() => root["DailyMissionText"];

    /// <param name="quest">The stage that opens something.</param>
    public string GetOpening(int quest) => GetLocalString(0).Replace("#", $"{RoadRules.StageOf(quest)}");
    /// <summary>
    /// The number takes the place of each # in the text: with 30, "#% off" would become "30% off".
    /// </summary>
    public string GetOFF(int sales) => GetPlayerInfo(11).Replace("#", $"{sales}");
    public string GetBonus(int bonusNum) => GetPlayerInfo(12).Replace("#", $"{bonusNum}");
    /// <summary>
    /// Uses the same text as GetBonus but cuts the number out with its leading space and percent
    /// sign, so "Bonus #%" would leave "Bonus". The match is exact: a translation that writes the
    /// placeholder differently comes back whole.
    /// </summary>
    public string GetStoreReelBunus() => GetPlayerInfo(12).Replace(" #%", "");
    public string GetBucks() => GetPlayerInfo(13);
    public string GetCoins() => GetPlayerInfo(14);
    public string GetEnergy() => GetPlayerInfo(15);
    public string GetItem() => GetPlayerInfo(16);
    public string GetFreeBucks() => GetPlayerInfo(17);

    // ---- words that many screens use

    public string GetOK() => GetPopup_Reward(3);
    /// <summary>
    /// Common words are borrowed from the section where they already stand. Renumbering a section
    /// in the data therefore also means changing the numbers used in this group.
    /// </summary>
    public string GetYes() => GetPopup_Message(1);
    public string GetNo() => GetPopup_Message(2);
    public string GetClaim() => GetFriend_FriendshipPoint(7);
    public string GetBuy() => GetStore_Equip(9);
    public string GetSell() => GetStore_Equip(33);
    public string GetUpgrade() => GetPopup_Message(3);
    public string GetHelp() => GetPopup_Setting(15);
    public string GetGoFishing() => GetReady_Prepare(1);
    public string GetForTheTrip() => GetReady_Prepare(3);
    public string GetYou() => GetLang_Tournament(7);
    public string GetRanking() => GetLang_Tournament(4);
    public string GetNotRanked() => GetLang_Tournament(14);
    public string GetPrizes() => GetLang_Tournament(9);
    public string GetBest() => GetFishTank(8);
    public string GetLevel() => GetFishTank(1);
    public string GetStage() => GetQuest(2);
    public string GetPower() => GetPlayerInfo(4);
    public string GetTension() => GetPlayerInfo(5);
    public string GetLimit() => GetBattle_Pause(4);
    public string GetGear() => GetLobby(0);
    public string GetRods() => GetStore_Equip(0);
    public string GetLines() => GetStore_Equip(1);
    public string GetLures() => GetStore_Equip(2);
    public string GetReels() => GetStore_Equip(3);
    public string GetSpareCopies() => GetStore_Equip(41);
    public string GetSoldOut() => GetStore_Equip(36);
    public string GetItemPacks() => GetSpecialStore(1);
    public string GetGearPacks() => GetSpecialStore(2);
    public string GetShop() => GetLobby(1);
    public string GetAquarium() => GetAqua(0);
    public string GetAlbum() => GetFishTank(11);
    /// <summary>
    /// Passes through the getter that replaces semicolons, so this title can break into lines too.
    /// </summary>
    public string GetFriends() => GetFriend_FishingFriends(0);
    public string GetDailyCard() => GetDailyAlbum(0);
    public string GetChampions() => GetChamp(5);
    public string GetRivalLeague() => GetRival(13);
    public string GetFishBingo() => GetBingo(0);
    public string GetAchievements() => GetPopup_Setting(10);
    public string GetAccountTitle() => GetPopup_Setting(8);

    // ---- names

    public string getFishName(int fishNum) => fish[fishNum];
    public string getReelName(int reelNum) => reels[reelNum];
    /// <summary>
    /// Position 0 of an entry is the name, 1 the grade and 2 the grade's star; lines and lures
    /// below keep the same order.
    /// </summary>
    public string GetRodName(int id) => rods.Entry($"{id}", 0);
    public string GetRodGrade(int id) => rods.Entry($"{id}", 1);
    public string GetRodGradeStar(int id) => rods.Entry($"{id}", 2);
    public string GetLineName(int id) => lines.Entry($"{id}", 0);
    public string GetLineGrade(int id) => lines.Entry($"{id}", 1);
    public string GetLineGradeStar(int id) => lines.Entry($"{id}", 2);
    public string GetLureName(int id) => lures.Entry($"{id}", 0);
    public string GetLureGrade(int id) => lures.Entry($"{id}", 1);
    public string GetLureGradeStar(int id) => lures.Entry($"{id}", 2);
    /// <summary>
    /// Takes the index as it is, whereas GetConsumName adds PrizeIds.FirstItem to numbers below
    /// 100: there 5 means FirstItem + 5, and 100 is used unchanged.
    /// </summary>
    public string GetConsumInfo(int index) => consumableInfo[index];

    /// <summary>Small numbers count from the first item.</summary>
    public string GetConsumName(int comsumeItemID) => consumableNames[comsumeItemID < 100 ? comsumeItemID + PrizeIds.FirstItem : comsumeItemID];

    public string GetMainQuestDesc(int questNum) => mainQuests[questNum];
    public string GetDailyQuestDesc(int questNum) => dailyQuests[questNum];
}
