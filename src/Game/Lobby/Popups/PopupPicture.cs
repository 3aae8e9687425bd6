/*
 * Turns a message number into the name of its icon: the number is folded below 10000, looked up in
 * a table that is filled once, and the icon folder is put in front.
 */
namespace Ostrelle.Game;

/// <summary>The picture above each message.</summary>
static class PopupPicture
{
    /// <summary>
    /// Keys are folded numbers, so an entry from 10000 up would never be found. A number entered
    /// twice keeps the later name, without an error.
    /// </summary>
    static readonly Dictionary<int, string> Pictures = new()
    {
        [4] = "bucks", [27] = "coin", [71] = "energy", [133] = "gotcha", [61] = "friend",
        [9] = "rod", [28] = "line", [12] = "wrench", [29] = "wrench", [36] = "up", [38] = "lure", [75] = "lure", [100] = "lure", [128] = "lure",
        [40] = "gift", [106] = "gift", [137] = "box", [102] = "rod", [103] = "line", [104] = "lure", [105] = "reel",
        [23] = "warning", [31] = "warning", [32] = "warning", [41] = "warning", [54] = "shop", [85] = "anchor", [81] = "anchor", [20] = "anchor",
        [24] = "present_box", [25] = "present_box",
        [59] = "friend", [60] = "gift", [65] = "gift", [66] = "gift", [70] = "friends", [76] = "friends", [80] = "gift", [83] = "add_friend",
        [94] = "friends", [67] = "friends", [68] = "friends", [79] = "friends", [116] = "friends", [117] = "friends", [118] = "friends", [119] = "gift", [125] = "gift",
        [69] = "hook", [89] = "rod_power", [90] = "rod_power", [72] = "energy", [73] = "bucks", [74] = "gotcha", [82] = "bucks",
        [86] = "mail", [87] = "mail", [88] = "mail", [120] = "vip", [92] = "fish", [96] = "contest", [97] = "contest", [95] = "contest",
        [113] = "rod", [115] = "line", [121] = "news", [122] = "card", [123] = "gotcha", [126] = "friends", [127] = "friends",
        [129] = "aquarium", [130] = "aquarium", [138] = "aquarium", [135] = "tag", [131] = "duel", [132] = "duel", [134] = "tag", [99] = "energy", [101] = "open",
    };

    /// <summary>
    /// 10004 folds to 4 and gives icon/bucks, as 4 does; 5 has no entry and gives icon/bell. Unlike
    /// PopupManager.TextKey, no 1 is added.
    /// </summary>
    public static string Of(int message) => "icon/" + Pictures.GetValueOrDefault(message % 10000, "bell");
}
