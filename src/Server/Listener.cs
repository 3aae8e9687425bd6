using System.Net;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Connections;
using Microsoft.AspNetCore.Hosting;
using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>Listens on the ports of all packet families, on this machine alone.</summary>
static class Listener
{
    /// <summary>Below the ports that the system hands out by itself.</summary>
    const int LowestFree = 20000, HighestFree = 32000;
    const int Attempts = 50;

    public static (WebApplication Host, Ports Ports) Start(GameEndpoint endpoint, int firstPort, Action<string> log)
    {
        var ports = new Ports(firstPort > 0 ? firstPort : RandomPort());
        for (var attempt = 1; ; attempt++)
        {
            try
            {
                return (Start(endpoint, ports), ports);
            }
            catch (IOException exception) when (exception.InnerException is AddressInUseException && attempt < Attempts)
            {
                if (attempt == 1 && firstPort > 0)
                    log($"A port of the game server is taken by another program, so it looks for free ones. ({exception.Message})");
                ports = new Ports(RandomPort());
            }
        }
    }

    static int RandomPort() => Random.Shared.Next(LowestFree, HighestFree);

    static WebApplication Start(GameEndpoint endpoint, Ports ports)
    {
        var builder = WebApplication.CreateEmptyBuilder(new());
        builder.WebHost.UseKestrelCore().ConfigureKestrel(kestrel =>
        {
            kestrel.AddServerHeader = false;
            foreach (var port in ports.All)
                kestrel.Listen(IPAddress.Loopback, port);
        });
        var host = builder.Build();
        host.Run(endpoint.Answer);
        try
        {
            host.StartAsync().GetAwaiter().GetResult();
            return host;
        }
        catch
        {
            host.DisposeAsync().AsTask().GetAwaiter().GetResult();
            throw;
        }
    }
}
