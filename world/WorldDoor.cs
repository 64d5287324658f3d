using System.Net;
using System.Net.Sockets;
using System.Numerics;

namespace Tessary.World;

/// <summary>
/// An open port for <see cref="WorldOptions.Door"/>. Clients can connect to the port before the world has started.
/// </summary>
public sealed class WorldDoor : IDisposable
{
    // These ports are below those that operating systems choose for outgoing connections.
    private const int FirstPort = 20_000, Ports = 12_000;

    /// <param name="folder">
    /// The world's data folder. The same folder always gets the same port, unless that port is in use.
    /// </param>
    public WorldDoor(string folder)
    {
        var digest = Path.GetFullPath(folder).Aggregate(0u, (sum, letter) => BitOperations.Crc32C(sum, letter));
        var own = FirstPort + (int)(digest % Ports);
        if (!TryBind(own))
            Socket.Bind(new IPEndPoint(IPAddress.Loopback, 0));
        Socket.Listen();
        Address = Hosting.Addresses.RootOf(Port);
    }

    /// <summary>The address that the world will have once it has started.</summary>
    public string Address { get; }

    internal int Port => ((IPEndPoint)Socket.LocalEndPoint!).Port;

    internal Socket Socket { get; } = new(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp);

    /// <summary>Closes the port. Not needed after starting a world, because the world closes the port when it stops.</summary>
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
