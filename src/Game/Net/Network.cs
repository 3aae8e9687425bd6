using System.Net.NetworkInformation;

namespace Ostrelle.Game;

/// <summary>Whether this machine is on any network. The system tells of changes, so it can be asked each frame.</summary>
static class Network
{
    static volatile bool isAvailable = NetworkInterface.GetIsNetworkAvailable();

    static Network() => NetworkChange.NetworkAvailabilityChanged += (_, change) => isAvailable = change.IsAvailable;

    public static bool IsAvailable => isAvailable;
}
