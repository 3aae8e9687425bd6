/*
 * Shows a small window that posts one request of a chosen kind, once from Start and again with
 * each press of its button. Open removes a living window, builds a new one for the kind and copies
 * index and idfa from a player with a positive index. SendJsonWait then has SetJsonData make the
 * record, posts it, decrypts the reply and puts its "ret" into the label and on the console.
 */
using System.Collections;
using System.Text;
using Ostrelle.Engine;
using Ostrelle.Game;
using Ostrelle.Game.Art;
using Ostrelle.Protocol;

namespace Ostrelle.Driver;

/// <summary>A small screen that sends one request of the older bucks family when it opens, and again with each press. It applies nothing.</summary>
sealed class GameJsonParse : Component
{
    /// <summary>
    /// Each kind is added to 2000 to give the packet number, so ItemBuy goes out as 2005. The
    /// number 4 has no record, and nothing is sent for it.
    /// </summary>
    const int Sync = 0, Upgrade = 1, Repair = 2, User = 3, ItemBuy = 5;
    const float Width = 200;

    TextInput first = null!, second = null!;
    Label answer = null!;

    public int m_Jsonkind = User;

    // who asks
    public string comm = "IOS", facebookid = "1234567890", idfa = "00000000-0000-0000-0000-000000000000";
    public int userIndex = 379, gamever = 30, gameid = 1000000;

    /// <summary>The step: the player of the profile asks, once there is one.</summary>
    public static void Open(Stage stage, Words words)
    {
        Objects.DestroyNow(Living<GameJsonParse>.One?.Object);
        var kind = (int)words.Number("a kind");
        var screen = Packaged.Make(() => Build(kind), VeskUI_Control.instance?.UI_Root_prefab_Popup).Get<GameJsonParse>()!;
        // Without a player whose index is positive, the defaults of the fields stay and the
        // request still names an asker.
        if (GlobalData.Instance() is { userIndexID: > 0 } player)
            (screen.userIndex, screen.idfa) = (player.userIndexID, player.mIDFA);
        stage.Run(0.5f);
    }

    public override void Start() => StartRoutine(SendJsonWait());

    static SceneObject Build(int kind)
    {
        var paper = Ui.PlainWindow("GameJsonParse", 300, 560);
        var screen = paper.Add<GameJsonParse>();
        paper.CloseButton("Close_btn", _ => Objects.Destroy(paper));
        // Stores the kind and tests it in one go. Only kind 5 gets the item captions and texts;
        // the others get "index" and "bucks", both at 0.
        var isItem = (screen.m_Jsonkind = kind) == ItemBuy;
        screen.first = screen.Line(isItem ? "itemindex" : "index", isItem ? "1000300" : "0", 230);
        screen.second = screen.Line(isItem ? "itemcount" : "bucks", isItem ? "2" : "0", 150);
        paper.Button("SendJson", "Send Json", (0, -40), ButtonSkins.Green, Width, 100).Pressed = _ => screen.StartRoutine(screen.SendJsonWait());
        screen.answer = paper.Label("Answer", "", (0, -180), TextStyles.Body, 260);
        return paper;
    }

    TextInput Line(string label, string text, float y)
    {
        Object.Label(label, label, (0, y), TextStyles.Soft, Width);
        var field = Object.Field($"Field_{label}", "", (0, y - 30), Width, 34);
        field.Text = text;
        return field;
    }

    IEnumerator SendJsonWait()
    {
        // An unknown kind ends the routine here, before anything is posted.
        if (SetJsonData() is not { } record)
            yield break;
        var request = BucksCall.Post(2000 + m_Jsonkind, Json.Write(record));
        yield return Wait.For(request);
        // After a failed request the label keeps the answer of the one before.
        if (request.Error is not null)
            yield break;
        // The reply is encrypted as bytes, so it must be decrypted before it can be read as UTF-8
        // and parsed.
        answer.Text = $"ret {JsonTree.Parse(Encoding.UTF8.GetString(ServerLink.Cipher.Decrypt256(request.Bytes))).Text("ret")}";
        Console.WriteLine($"{2000 + m_Jsonkind}: {answer.Text}");
    }

    /// <summary>Only the first kind reads what stands in the fields.</summary>
    GameJsonData? SetJsonData()
    {
        GameJsonData? record = m_Jsonkind switch
        {
            Sync => MakeSync(Number(first), Number(second)),
            Upgrade => new GameJsonData_Upgrade { id = 100, uplv = 1 },
            Repair => new GameJsonData_Repair { id = 100, dur = 10 },
            User => new GameJsonData(),
            ItemBuy => new GameJsonData_ItemBuy { itemindex = 1000300, itemcount = 2 },
            _ => null,
        };
        // Leaves before the shared fields are written, since there is no record to write them to.
        if (record is null)
            return null;
        (record.comm, record.facebookid, record.idfa) = (comm, facebookid, idfa);
        (record.userIndex, record.gamever, record.gameid) = (userIndex, gamever, gameid);
        record.time = ServerClock.UtcNowMilliseconds;
        return record;
    }

    /// <summary>
    /// The text follows the sign of the index: 0 gives the test text, 5 the purchase text and -1
    /// null.
    /// </summary>
    static GameJsonData_Sync MakeSync(int index, int bucks) => new()
    {
        sIndex = index, sCoin = bucks, chargeStr = index switch { 0 => "Test Bucks Sync", > 0 => "Buy Use Bucks Sync", _ => null },
    };

    /// <summary>
    /// The field must hold a whole number within int; int.Parse throws on anything else, an empty
    /// field included.
    /// </summary>
    static int Number(TextInput field) => int.Parse(field.Text);
}
