using System.Security.Cryptography;
using System.Text.Json;
using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>
/// Takes a request from text to text: finds its player, lets the packet's method answer inside one transaction,
/// and keeps what it changed. Every refusal leaves one line in the log and no other trace.
/// </summary>
public sealed class Dispatcher(PacketTable packets, AccountStore store, GameClock clock, Action<string> log)
{
    public byte[] Answer(int number, byte[] text)
    {
        var player = "";
        try
        {
            var packet = Rule.Find(packets.Find(number), "there is no such packet");
            var request = (ShortHeader)Json.Read(text, packet.Request);
            player = $" of player {request.userIndex}";
            lock (store.Lock)
                return store.InTransaction(() => Answer(number, packet, request, text));
        }
        catch (RefusedException refusal)
        {
            return Refuse(refusal.Code, refusal.Message);
        }
        catch (Exception exception) when (exception is JsonException or OverflowException or FormatException)
        {
            return Refuse(0, $"it makes no sense ({exception.GetType().Name})");
        }
        catch (Exception exception)
        {
            log($"error: packet {number}{player} failed: {exception}");
            return Refusal(0);
        }

        byte[] Refuse(int code, string reason)
        {
            log($"refused: packet {number}{player}: {reason}");
            return Refusal(code);
        }
    }

    byte[] Answer(int number, Packet packet, ShortHeader request, byte[] text)
    {
        if (packet.Kind == PacketKind.Open)
            return Granted(packet.Answer(null, request));

        var account = Rule.Find(store.Load(request.userIndex), "nobody has this index");
        Rule.Require(account.Device == request.idfa, "the index belongs to another machine");
        Upkeep.Run(account, clock);
        if (packet.Kind == PacketKind.Ask)
            return Granted(packet.Answer(account, request));

        var digest = Digest(number, text);
        if (store.FindReply(account, digest) is { } given)
            return given;
        var reply = Granted(packet.Answer(account, request));
        store.Save(account);
        store.KeepReply(account, digest, reply);
        return reply;
    }

    public static byte[] Refusal(int code) => Json.WriteBytes(new Result_Code { ret = code });

    /// <summary>A method sets a code only when it means another than plain success.</summary>
    static byte[] Granted(Result_JsonBase reply)
    {
        if (reply.ret == 0)
            reply.ret = 1;
        return Json.WriteBytes(reply);
    }

    static byte[] Digest(int number, byte[] text)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        hash.AppendData(BitConverter.GetBytes(number));
        hash.AppendData(text);
        return hash.GetHashAndReset();
    }
}
