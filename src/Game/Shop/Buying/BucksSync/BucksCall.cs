/*
 * Carries one request to the server and back as a routine. SendJsonWait writes the request as
 * JSON, Post encrypts and sends it, and SetBucks decrypts the answer, stores the new total in the
 * player and gives the code that ends up in Ret.
 */
using System.Collections;
using System.Text;
using Ostrelle.Engine;
using Ostrelle.Protocol;

namespace Ostrelle.Game;

/// <summary>Sends one request of the older kind, once, and takes the player's bucks from the answer.</summary>
public sealed class BucksCall(BucksRequest request)
{
    public const int Failed = 0, Done = 1, TooPoor = Result_2000.TooPoor, Gone = 99;

    static readonly TimeSpan Patience = TimeSpan.FromSeconds(10);
    static readonly KeyValuePair<string, string>[] Headers = [new("Content-Type", "application/x-www-form-urlencoded")];

    /// <summary>The code of the answer, after <see cref="SendJsonWait"/>.</summary>
    public int Ret { get; private set; }

    /// <summary>
    /// Nothing is sent until the routine is run, and the record gets its time then. Until the end
    /// Ret is 0, the same as Failed, so read it only afterwards.
    /// </summary>
    public IEnumerator SendJsonWait()
    {
        var call = Post(request.Packet, Json.Write(request.SetJsonData()));
        yield return Wait.For(call);
        Ret = call.Error is null ? SetBucks(call.Bytes) : Failed;
    }

    /// <summary>
    /// The packet number chooses the port and is also the path: an upgrade goes out as 2001.
    /// </summary>
    public static WebRequest Post(int packet, string text) => Platform.Web.Post(
        $"http://{GlobalData.Str_Server_Ip}:{ServerLink.Ports.Of(packet)}/{packet}", ServerLink.Cipher.AESEncrypt256(Encoding.UTF8.GetBytes(text)), Headers, Patience);

    /// <summary>A grant without a total is none.</summary>
    static int SetBucks(byte[] answer)
    {
        try
        {
            var reply = JsonTree.Parse(Encoding.UTF8.GetString(ServerLink.Cipher.Decrypt256(answer)));
            var code = reply.Int("ret");
            // Other codes are returned with the bucks untouched. If reading the total throws, even
            // a Done becomes Failed.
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
