using System.Net;
using System.Net.Sockets;
using Microsoft.AspNetCore.Connections;
using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Http.Features;
using Microsoft.AspNetCore.Server.Kestrel.Core;
using Microsoft.AspNetCore.Server.Kestrel.Transport.Sockets;
using Microsoft.Extensions.Logging.Abstractions;
using Microsoft.Extensions.Options;
using Ostrelle.Protocol;

namespace Ostrelle.Server;

/// <summary>Listens on the ports of all packet families, on this machine alone.</summary>
static class Listener
{
    /// <summary>Below the ports that the system hands out by itself.</summary>
    const int LowestFree = 20000, HighestFree = 32000;
    const int Attempts = 50;

    public static (KestrelServer Host, Ports Ports) Start(GameEndpoint endpoint, int firstPort, Action<string> log)
    {
        var ports = new Ports(firstPort > 0 ? firstPort : RandomPort());
        for (var attempt = 1; ; attempt++)
        {
            try
            {
                return (Start(endpoint, ports), ports);
            }
            catch (Exception exception) when (attempt < Attempts && IsAboutThePort(exception))
            {
                if (attempt == 1 && firstPort > 0)
                    log($"The game server can't have the ports from {firstPort} on, so it looks for others. ({exception.Message})");
                ports = new Ports(RandomPort());
            }
        }
    }

    /// <summary>Another program has it, or the system keeps it for itself, as Windows does with whole ranges.</summary>
    static bool IsAboutThePort(Exception exception) =>
        exception is IOException { InnerException: AddressInUseException } or SocketException { SocketErrorCode: SocketError.AccessDenied };

    static int RandomPort() => Random.Shared.Next(LowestFree, HighestFree);

    /// <summary>The bare web server: no host is built around it, which would take as much memory again.</summary>
    static KestrelServer Start(GameEndpoint endpoint, Ports ports)
    {
        var options = new KestrelServerOptions { AddServerHeader = false };
        foreach (var port in ports.All)
            options.Listen(IPAddress.Loopback, port);
        var sockets = new SocketTransportFactory(Options.Create(new SocketTransportOptions()), NullLoggerFactory.Instance);
        var server = new KestrelServer(Options.Create(options), sockets, NullLoggerFactory.Instance);
        try
        {
            server.StartAsync(new Requests(endpoint), default).GetAwaiter().GetResult();
            return server;
        }
        catch
        {
            server.Dispose();
            throw;
        }
    }

    sealed class Requests(GameEndpoint endpoint) : IHttpApplication<HttpContext>
    {
        public HttpContext CreateContext(IFeatureCollection features) => new DefaultHttpContext(features);
        public Task ProcessRequestAsync(HttpContext http) => endpoint.Answer(http);

        public void DisposeContext(HttpContext http, Exception? exception)
        {
        }
    }
}
