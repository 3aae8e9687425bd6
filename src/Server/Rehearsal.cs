using System.Net.Http;
using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>
/// Asks everything once, of a player who is never stored. The first use of each packet costs milliseconds of
/// compiling; better now, while the title plays, than when a player waits for the lobby.
/// </summary>
static class Rehearsal
{
    /// <summary>Would end the player in the middle of the play.</summary>
    const int Farewell = 2095;

    static int isDone;

    public static void Start(GameServer server, GameTables tables, GamesService games, GameClock clock)
    {
        if (Interlocked.Exchange(ref isDone, 1) == 0)
            _ = Task.Run(() => Play(server, tables, games, clock));
    }

    static async Task Play(GameServer server, GameTables tables, GamesService games, GameClock clock)
    {
        using var store = new AccountStore(":memory:");
        using var queue = new TransactionQueue(store);
        var features = new Features(tables, store, games, queue, new Pictures(_ => Task.FromResult<byte[]?>(null)), clock);
        var dispatcher = new Dispatcher(features, store, games, queue, static _ => { }, static _ => { });
        var player = new Json_4022 { idfa = "rehearsal" };
        player.userIndex = Json.Read<Result_4020>(await dispatcher.Answer(4022, Json.WriteBytes(player))).data.userindex;
        foreach (var number in features.Packets.Numbers.Where(number => number != Farewell))
        {
            var request = (ShortHeader)Activator.CreateInstance(features.Packets.Find(number)!.Request)!;
            (request.idfa, request.userIndex) = (player.idfa, player.userIndex);
            await dispatcher.Answer(number, Json.WriteBytes(request));
        }
        await Knock(server);
    }

    /// <summary>Once through the real door, which has its own first time.</summary>
    static async Task Knock(GameServer server)
    {
        const int Time = 2003;
        using var http = new HttpClient();
        using var body = new ByteArrayContent(new Cipher(server.Key).AESEncrypt256(Json.WriteBytes(new GameJsonDataHeader())));
        try
        {
            using var answer = await http.PostAsync($"http://127.0.0.1:{server.Ports.Of(Time)}/{Time}", body);
        }
        catch (HttpRequestException)
        {
            // The server was stopped meanwhile.
        }
    }
}
