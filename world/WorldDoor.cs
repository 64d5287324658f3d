using System.Net;
using System.Net.Sockets;

namespace Tessary.World;

/// <summary>
/// A free loopback port that takes connections at once. They are answered as soon as a world has started with
/// <see cref="WorldOptions.Door"/>, so a client need not wait for it.
/// </summary>
public sealed class WorldDoor : IDisposable
{
    public WorldDoor()
    {
        Socket.Bind(new IPEndPoint(IPAddress.Loopback, 0));
        Socket.Listen();
    }

    /// <summary>What <see cref="LocalWorld.Address"/> will be.</summary>
    public string Address => Hosting.Addresses.RootOf(Port);

    internal int Port => ((IPEndPoint)Socket.LocalEndPoint!).Port;

    internal Socket Socket { get; } = new(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp);

    /// <summary>Closes it, unless a world has taken it over.</summary>
    public void Dispose() => Socket.Dispose();
}
