/*
 * Sends requests one after another from the same object, unlike BucksCall, which is made for a
 * single one. The caller sets Request, runs SendJsonWait and reads Ret when IsBusy is false again.
 * It uses the Encrypt and Decrypt pair of the cipher, which must stay matched.
 */
using System.Collections;
using System.Text;
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>Sends one request of the older kind, once, and takes the player's bucks from the answer.</summary>
public sealed class BucksSender
{
    public const int Failed = 0, Done = 1, TooPoor = 2, Gone = 99;

    static readonly TimeSpan Patience = TimeSpan.FromSeconds(10);
    static readonly KeyValuePair<string, string>[] Headers = [new("Content-Type", "application/x-www-form-urlencoded")];

    public BucksRequest Request { get; set; } = new(BucksRequest.User);
    /// <summary>
    /// SendJsonWait sets this but doesn't test it; look at it before starting another request.
    /// </summary>
    public bool IsBusy { get; private set; }

    /// <summary>The code of the last answer.</summary>
    public int Ret { get; private set; }

    public IEnumerator SendJsonWait()
    {
        IsBusy = true;
        // Packet and text are taken before the wait, so a new Request set meanwhile doesn't alter
        // the one on its way.
        var (packet, text) = (Request.Packet, Json.Write(Request.SetJsonData()));
        var request = Post(packet, text);
        yield return Wait.For(request);
        // Until here Ret still holds the previous code. It is set before IsBusy falls, so whoever
        // waits for that finds the new one.
        Ret = request.Error is null ? SetBucks(request.Bytes) : Failed;
        IsBusy = false;
    }

    public static WebRequest Post(int packet, string text) => Platform.Web.Post(
        $"http://{GlobalData.Str_Server_Ip}:{ServerLink.Ports.Of(packet)}/{packet}", ServerLink.Cipher.Encrypt(Encoding.UTF8.GetBytes(text)), Headers, Patience);

    /// <summary>An answer without a total is none, whatever its code.</summary>
    static int SetBucks(byte[] answer)
    {
        try
        {
            var reply = JsonTree.Parse(Encoding.UTF8.GetString(ServerLink.Cipher.Decrypt(answer)));
            var code = reply.Int("ret");
            // Only Done reads a total; another code, such as TooPoor, goes back without touching
            // the bucks. An answer that can't be read ends in the catch as Failed.
            if (code == Done)
                Player.Instance.bucks = reply.GetProperty("data").Int("coin");
            return code;
        }
        catch (Exception exception)
        {
            Log.Error($"the bucks can't be read: {exception.Message}");
            return Failed;
        }
    }
}
