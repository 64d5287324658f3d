using System.Net;
using System.Net.Sockets;
using System.Numerics;

namespace Tessary.World;

/// <summary>
/// A free loopback port that accepts connections immediately, so a client can connect before the world has started. The client's
/// requests are answered as soon as a world has started with <see cref="WorldOptions.Door"/>.
/// </summary>
public sealed class WorldDoor : IDisposable
{
    // These ports are below those that operating systems choose for outgoing connections.
    private const int FirstPort = 20_000, Ports = 12_000;

    /// <param name="folder">
    /// A world's data folder. The same folder always gets the same port, unless another program is using that port. So the
    /// world's address stays the same, and clients find the data that they have stored for this address.
    /// </param>
    public WorldDoor(string folder)
    {
        var digest = Path.GetFullPath(folder).Aggregate(0u, (sum, letter) => BitOperations.Crc32C(sum, letter));
        var own = FirstPort + (int)(digest % Ports);
        if (!TryBind(own))
            Socket.Bind(new IPEndPoint(IPAddress.Loopback, 0));
        Socket.Listen();
    }

    /// <summary>The address that the world will have once it has started.</summary>
    public string Address => Hosting.Addresses.RootOf(Port);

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
