using System.Net;
using System.Net.Sockets;
using System.Numerics;

namespace Tessary.World;

/// <summary>
/// A free loopback port that takes connections at once. They are answered as soon as a world has started with
/// <see cref="WorldOptions.Door"/>, so a client need not wait for it.
/// </summary>
public sealed class WorldDoor : IDisposable
{
    // Below the ports that operating systems choose for outgoing connections.
    private const int FirstPort = 20_000, Ports = 12_000;

    /// <param name="folder">
    /// A world's data folder. It has a port of its own as long as nobody else takes that: what a client has stored under the
    /// address then still serves it at its next start.
    /// </param>
    public WorldDoor(string folder)
    {
        var digest = Path.GetFullPath(folder).Aggregate(0u, (sum, letter) => BitOperations.Crc32C(sum, letter));
        var own = FirstPort + (int)(digest % Ports);
        if (!TryBind(own))
            Socket.Bind(new IPEndPoint(IPAddress.Loopback, 0));
        Socket.Listen();
    }

    /// <summary>What <see cref="LocalWorld.Address"/> will be.</summary>
    public string Address => Hosting.Addresses.RootOf(Port);

    internal int Port => ((IPEndPoint)Socket.LocalEndPoint!).Port;

    internal Socket Socket { get; } = new(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp);

    /// <summary>Closes it, unless a world has taken it over.</summary>
    public void Dispose() => Socket.Dispose();

    private bool TryBind(int port)
    {
        try
        {
            Socket.Bind(new IPEndPoint(IPAddress.Loopback, port));
            return true;
        }
        catch (SocketException)
        {
            return false;
        }
    }
}
