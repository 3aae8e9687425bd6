/*
 * Checks what remains after something goes wrong: in the transaction queue, in the logs and in a
 * payment. The first test works on a store in memory, the others on a running server whose picture
 * painter or clock is made to fail.
 */
using System.Text;
using Ostrelle.Protocol;
using Ostrelle.Server;
using Xunit;

namespace Ostrelle.Tests;

public sealed class FaultTest : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("ostrelle-fault-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public async Task A_failed_request_leaves_nothing_behind_and_its_neighbours_alone()
    {
        using var store = new AccountStore(":memory:");
        using var queue = new TransactionQueue(store);
        using var isFull = new ManualResetEventSlim();
        // all that waits meanwhile shares one transaction
        var first = queue.Add(() => Work(isFull.Wait));
        var before = queue.Add(() => Work(() => Store("before")));
        var failed = queue.Add(() => Work(() =>
        {
            Store("failed");
            // This device was already stored by the work before, so the work fails after it has
            // stored "failed". That entry must vanish, while "before" and "after" remain.
            Store("before");
        }));
        var after = queue.Add(() => Work(() => Store("after")));
        isFull.Set();
        await Task.WhenAll(first, before, after);
        await Assert.ThrowsAnyAsync<Exception>(() => failed);

        // The look into the store goes through the queue as well, and so comes after the works
        // above.
        var there = await queue.Add(() => Encoding.ASCII.GetBytes(string.Join(' ', new[] { "before", "failed", "after" }.Where(name => store.FindByDevice(name) != null))));
        Assert.Equal("before after", Encoding.ASCII.GetString(there));

        void Store(string name) => store.Add(new Account { Device = name, Nickname = name });
        static byte[] Work(Action work)
        {
            work();
            return [];
        }
    }

    [Fact]
    public async Task A_fault_of_the_server_is_an_error_and_a_refusal_is_none()
    {
        var (refusals, errors) = (new List<string>(), new List<string>());
        using var server = GameServer.Start(new ServerOptions(folder)
        {
            FirstPort = 0, Log = refusals.Add, LogError = errors.Add, Picture = _ => throw new InvalidOperationException("no paint"),
        });
        var client = new TestClient(server.Ports, server.Key);
        // An unknown packet is the client's mistake and goes to Log; the exception of the painter
        // goes to LogError. Single makes sure that neither is written to both.
        client.Code(9999);
        client.LogIn();
        using var http = new HttpClient();
        await Assert.ThrowsAsync<HttpRequestException>(() =>
            http.GetStringAsync(client.Ask<Result_3026>(3026).data.event_body_img, TestContext.Current.CancellationToken));
        Assert.Contains("9999", Assert.Single(refusals));
        Assert.Contains("no paint", Assert.Single(errors));
    }

    [Fact]
    public void A_payment_is_answered_only_when_the_server_has_done_its_part()
    {
        using var server = new TestServer();
        server.Client.LogIn();
        var before = server.Client.Balance().gem;
        // Signed once and posted twice: the first attempt fails on the broken clock and must leave
        // the gems as they were, the second must pay them out.
        var paid = server.Client.Sign(new Json_8001 { productID = 1, tabID = 1, signdata = "paid once" });
        server.Clock.IsBroken = true;
        Assert.Throws<HttpRequestException>(() => server.Client.Post(8001, paid));
        server.Clock.IsBroken = false;
        Assert.Equal(before, server.Client.Balance().gem);
        server.Client.Post(8001, paid);
        Assert.True(server.Client.Balance().gem > before);

        // Sixty other purchases come between, and the first must still be recognised by its
        // signdata although the request around it is new. It is answered as a success but adds no
        // gems.
        for (var i = 0; i < 60; i++)
            Buy($"another {i}");
        before = server.Client.Balance().gem;
        Buy("paid once");
        Assert.Equal(before, server.Client.Balance().gem);

        void Buy(string purchase) => server.Client.Ask<Result_8001>(8001, new Json_8001 { productID = 1, tabID = 1, signdata = purchase });
    }
}
