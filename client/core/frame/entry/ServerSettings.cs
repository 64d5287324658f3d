namespace Tessary.Client.Core.Frame.Entry;

/// <summary>Where the client finds its servers; a stage service that the program sets before the first scene.</summary>
public sealed class ServerSettings
{
    public static ServerSettings Current => Stage.Current.Get<ServerSettings>();

    /// <summary>Scheme, host and port. The default is where the world listens when it runs on its own.</summary>
    public string Address
    {
        get;
        set => field = value.TrimEnd('/');
    } = "http://127.0.0.1:7420";

    /// <summary>Such servers are within reach without any network.</summary>
    public bool IsOnThisMachine => Uri.TryCreate(Address, UriKind.Absolute, out var address) && address.IsLoopback;

    /// <summary>The ids of the markets that the servers offer to newcomers; empty for all.</summary>
    public IReadOnlyCollection<string> OfferedMarkets { get; set; } = [];

    public string ContentAddress => $"{Address}/cdn";

    public string MarketAddress(string marketId) => $"{Address}/{marketId}";
}
