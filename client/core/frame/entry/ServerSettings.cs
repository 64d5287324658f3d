namespace Tessary.Client.Core.Frame.Entry;

/// <summary>The addresses of the game's servers. The program sets them before the first scene.</summary>
public sealed class ServerSettings
{
    public static ServerSettings Current => Stage.Current.Get<ServerSettings>();

    /// <summary>The scheme, host and port of the game server. The default is a game server that runs on this machine.</summary>
    public string Address
    {
        get;
        set => field = value.TrimEnd('/');
    } = "http://127.0.0.1:7420";

    /// <summary>Whether the servers run on this machine, so that they can be reached without a network.</summary>
    public bool IsOnThisMachine => Uri.TryCreate(Address, UriKind.Absolute, out var address) && address.IsLoopback;

    /// <summary>Whether the servers are a part of this program, so that the player cannot start them separately.</summary>
    public bool IsInThisProgram { get; set; }

    /// <summary>The ids of the markets for new players. An empty list means all markets.</summary>
    public IReadOnlyCollection<string> OfferedMarkets { get; set; } = [];

    public string ContentAddress => $"{Address}/cdn";

    public string MarketAddress(string marketId) => $"{Address}/{marketId}";
}
