using System.Security.Cryptography;
using System.Text.Json;
using Microsoft.Data.Sqlite;
using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>
/// Takes a request from text to text: finds its player, lets the packet's method answer, and keeps what it changed.
/// Every refusal leaves one line in the log and no other trace.
/// </summary>
sealed class Dispatcher(Features features, AccountStore store, TransactionQueue queue, Action<string> log)
{
    public async Task<byte[]> Answer(int number, byte[] text)
    {
        var name = $"packet {number}";
        try
        {
            var packet = Rule.Find(features.Packets.Find(number), "there is no such packet");
            var request = (ShortHeader)Json.Read(text, packet.Request);
            name += $" of player {request.userIndex}";
            return await queue.Add(() => Answer(name, packet, request, () => Digest(number, text)));
        }
        catch (Exception exception) when (exception is not SqliteException)
        {
            return Refuse(name, exception);
        }
    }

    public static byte[] Refusal(int code) => Json.WriteBytes(new Result_Code { ret = code });

    byte[] Answer(string name, Packet packet, ShortHeader request, Func<byte[]> digest)
    {
        try
        {
            return packet.Kind == PacketKind.Open ? Granted(packet.Answer(null, request)) : Answer(packet, request, digest);
        }
        catch (Exception exception) when (exception is not SqliteException)
        {
            return Refuse(name, exception);
        }
    }

    byte[] Answer(Packet packet, ShortHeader request, Func<byte[]> digest)
    {
        var account = Rule.Find(store.Load(request.userIndex), "nobody has this index");
        Rule.Require(account.Device == request.idfa, "the index belongs to another machine");
        features.Upkeep.Run(account);
        if (packet.Kind == PacketKind.Ask)
            return Granted(packet.Answer(account, request));

        var body = digest();
        if (store.FindReply(account, body) is { } given)
            return given;
        var reply = Granted(packet.Answer(account, request));
        store.Save(account);
        store.KeepReply(account, body, reply);
        return reply;
    }

    byte[] Refuse(string name, Exception exception)
    {
        log(exception switch
        {
            RefusedException refusal => $"refused: {name}: {refusal.Message}",
            JsonException or OverflowException or FormatException => $"refused: {name}: it makes no sense ({exception.GetType().Name})",
            _ => $"error: {name} failed: {exception}",
        });
        return Refusal((exception as RefusedException)?.Code ?? 0);
    }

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
