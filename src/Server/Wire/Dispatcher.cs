using Microsoft.Data.Sqlite;
using System.Security.Cryptography;
using System.Text.Json;
using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>
/// Takes a request from text to text: finds its player, lets the packet's method answer, and keeps what it changed.
/// Every refusal leaves one line in the log and no other trace. A fault of the server itself leaves one among the errors and is no
/// answer: whoever has paid or caught something reports it again.
/// </summary>
sealed class Dispatcher(Features features, AccountStore store, GamesService games, TransactionQueue queue, Action<string> log, Action<string> logError)
{
    /// <summary>None when the server could not do its part.</summary>
    public async Task<byte[]?> Answer(int number, byte[] text)
    {
        var name = $"packet {number}";
        try
        {
            var packet = Rule.Find(features.Packets.Find(number), "there is no such packet");
            var request = Read(text, packet);
            if (features.Packets.FindOlder(number, request.gamever) is { } older)
                (packet, request) = (older, Read(text, older));
            name += $" of player {request.userIndex}";
            try
            {
                return await Answer(number, text, packet, request);
            }
            catch (GamesService.NotOpenException)
            {
                // others are answered meanwhile
                await games.Open();
                return await Answer(number, text, packet, request);
            }
        }
        catch (RefusedException refusal)
        {
            log($"refused: {name}: {refusal.Message}");
            return Refusal(refusal.Code);
        }
        catch (OverflowException)
        {
            log($"refused: {name}: no purse holds such a sum");
            return Refusal(0);
        }
        catch (SqliteException exception)
        {
            logError($"nothing can be stored: {exception.Message}");
            return null;
        }
        catch (Exception exception)
        {
            logError($"{name} failed: {exception}");
            return null;
        }
    }

    async Task<byte[]> Answer(int number, byte[] text, Packet packet, ShortHeader request)
    {
        if (packet.First is { } first)
            await Answer(-number, text, first, request);
        return packet.Kind switch
        {
            PacketKind.Slow => await Task.Run(() => Granted(packet.Answer(null, request))),
            PacketKind.Open => await queue.Add(() => Granted(packet.Answer(null, request))),
            PacketKind.Change => await AnswerPlayer(Digest(number, text)),
            _ => await AnswerPlayer(null),
        };

        Task<byte[]> AnswerPlayer(byte[]? digest) => queue.Add(() => Answer(packet, request, digest));
    }

    public static byte[] Refusal(int code) => Json.WriteBytes(new Result_Code { ret = code });

    static ShortHeader Read(byte[] text, Packet packet)
    {
        try
        {
            return (ShortHeader)Json.Read(text, packet.Request);
        }
        catch (JsonException)
        {
            throw new RefusedException("it makes no sense");
        }
    }

    /// <summary>Guests belong to this profile, the others to the games service, which other profiles use at the same time.</summary>
    byte[] Answer(Packet packet, ShortHeader request, byte[]? digest) => GamesService.Holds(request.userIndex)
        ? games.Accounts.InTransaction(() => Answer(games.Accounts, request.facebookid, packet, request, digest))
        : Answer(store, request.idfa, packet, request, digest);

    /// <param name="digest">Of a request that changes something, so that it is known when it is repeated.</param>
    byte[] Answer(AccountStore store, string? id, Packet packet, ShortHeader request, byte[]? digest)
    {
        var account = Rule.Find(store.Load(request.userIndex), "nobody has this index");
        Rule.Require(account.Device == id, "the index belongs to somebody else");
        if (digest != null && store.FindReply(account, digest) is { } given)
            return given;
        Rule.Require(!games.SettleTakeOver(account), "the progress has gone on with the games service");
        features.Upkeep.Run(account);
        if (request.idfa is { } profile)
            account.PlayOn(profile);
        if (digest == null)
            return Granted(packet.Answer(account, request));

        account.IsPlayed = true;
        var reply = Granted(packet.Answer(account, request));
        store.Save(account);
        store.KeepReply(account, digest, reply);
        return reply;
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
