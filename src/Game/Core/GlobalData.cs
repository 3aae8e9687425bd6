using System.Globalization;
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>
/// What every part of the game shares and no screen owns: who plays, which server and language are in use, and the fish.
/// What belongs to the whole program is static and survives a return to the title.
/// </summary>
public sealed partial class GlobalData : Component
{
    public const int ClientVersion = GameVersion.Number;

    // by language slot; the last three have no texts of their own
    public static readonly string[] langStrPath = ["Kr", "En", "Cs", "Ct", "Ja", "De", "Fr", "Es", "Pt", "En", "En", "En"];
    public static readonly string[] LangCode = ["KO", "EN", "CS", "CT", "JA", "DE", "FR", "ES", "PT", "EN", "EN", "EN"];

    static readonly NumberFormatInfo PointGroups = new() { NumberDecimalSeparator = ",", NumberGroupSeparator = "." };
    static readonly NumberFormatInfo SpaceGroups = new() { NumberDecimalSeparator = ",", NumberGroupSeparator = "\u00A0" };

    /// <summary>The configured game server's host.</summary>
    public static string SERVER_URL { get; set; } = "127.0.0.1";

    /// <summary>Where game tables are fetched from; empty, the packaged ones serve.</summary>
    public static string ContentServer { get; set; } = "";

    /// <summary>Where letters to the support go. Without one, nobody is offered to write any.</summary>
    public static string SupportMailbox { get; set; } = Address("SupportMailbox");
    public static string StorePage { get; set; } = Address("StorePage");
    public static string CustomerPage { get; set; } = Address("CustomerPage");

    /// <summary>The game server in use.</summary>
    public static string Str_Server_Ip { get; set; } = "";

    /// <summary>The language slot, 0 to 11. The writing follows it.</summary>
    public static int AppLanguage
    {
        get;
        set
        {
            field = value;
            Fonts.Han = value switch { 0 => HanStyle.Korean, 2 => HanStyle.Simplified, 3 => HanStyle.Traditional, _ => HanStyle.Japanese };
        }
    } = 1;

    /// <summary>The slots of the languages that the game really speaks.</summary>
    public static IEnumerable<int> SpokenLanguages => Enumerable.Range(0, langStrPath.Length)
        .Where(slot => Array.IndexOf(langStrPath, langStrPath[slot]) == slot && Packaged.Text("Data/UI_SystemFont/" + langStrPath[slot]) is not null);

    /// <summary>The language's way to write 2,000.5 for the player. What a server or a file gets is written in one way always.</summary>
    public static NumberFormatInfo Numbers => langStrPath[AppLanguage] switch
    {
        "De" or "Es" or "Pt" => PointGroups,
        "Fr" => SpaceGroups,
        _ => NumberFormatInfo.InvariantInfo,
    };

    public static string Amount(double value) => value.ToString("N0", Numbers);

    /// <summary>So many coins, bucks or energy, in the language's own order and with its counter word.</summary>
    public static string Count(int amount, string things) => Hub.m_SourceTextData.GetGotchaTime("Count" + things).Replace("{0}", Amount(amount));

    /// <summary>The language that was chosen at the title; a later change leaves it.</summary>
    public static string AppContryCode { get; set; } = "";
    public static bool bLaunchWebLink { get; set; }

    // who plays
    public int login_SocialType;
    public string facebookID = "-1";
    public string facebookNAME = "";
    public string mIDFA = "";

    /// <summary>The server's number for the player, -1 before the login.</summary>
    public int userIndexID = -1;

    // what the start-up replies said
    public int m_iServer_State_check_Step;
    public int m_iServer_State_Ad;
    public int m_iServer_FBState_Ad;
    public int ServerVersion;

    public bool IsShowDailyBonusEvent;
    public int BattleCameraView;
    public bool ResultAniOn = true;

    /// <summary>Multiplies the coin price of a caught fish.</summary>
    public float TStoreRatio => 1;

    /// <summary>The screen's shape as the fight screen counts it; ours is always the narrow one.</summary>
    public float AsRatio => Screen.Width / Screen.Height * 1.5f;

    /// <summary>Exists from the end of the title on.</summary>
    public static GlobalData Instance() => Living<GlobalData>.One!;

    public override void Created()
    {
        loadCatchItemDataPrefebs();
        loadCatchItemPrefebs();
        StartRoutine(DownFishData());
    }

    public void SaveLoginInfo() => Platform.EncryptedPreferences.SetInt("EXIST_GUEST_LOGIN", login_SocialType == -1 ? 1 : 0);

    public static void UnLoadResource() => Packaged.ReleaseUnused();

    /// <summary>For a query: percent signs, and no plus for a space.</summary>
    public static string EscapeURL(string url) => Uri.EscapeDataString(url);

    public static void GoUpdate() => Support.ShowNoticeLinkPage(StorePage);

    /// <summary>Opens a letter to the support, with what they will ask for.</summary>
    public void SendMail()
    {
        var rule = new string('_', 35);
        var body = $"""
            {Texts.GetContactUs(1)}

            * {Texts.GetContactUs(2)} *
            {rule}
            Version : {VersionIntToString(ClientVersion)}
            User : {GameMain.NICKNAME}
            Device Model : {Platform.Device.Model}
            Device OS : {Platform.Device.System}
            {rule}
            """;
        Platform.Links.Write(SupportMailbox, Texts.GetContactUs(0), body);
    }

    static string Address(string name) => FileIO.loadJsonDataTxt("Data/Addresses") is { } all && all.TryGetProperty(name, out var address) ? address.ToString() : "";

    /// <summary>103 is 1.0.3.</summary>
    public static string VersionIntToString(int version) => $"{version / 100}.{version % 100 / 10}.{version % 10}";
}
