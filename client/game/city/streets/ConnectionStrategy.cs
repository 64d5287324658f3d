using Tessary.Api.Records;

namespace Tessary.Client.Game.City.Streets;

/// <summary>Says what a building needs a connection to, for example the main hall.</summary>
public sealed class ConnectionStrategy(ConnectionStrategyVO vo)
{
    public string Id => vo.id;

    /// <summary>One of <see cref="ConnectionStrategyType"/>.</summary>
    public string Type => vo.type;

    public IReadOnlyList<string>? Targets => vo.targets;

    /// <summary>The ids of the kinds of street that can make this connection.</summary>
    public IReadOnlyList<string>? Connectors => vo.connectors;

    public string DisconnectedTooltip => vo.disconnectedTooltip;

    public bool IsConnector(string baseName) => Connectors?.Contains(baseName) == true;

    public bool HasConnectors() => Connectors is { Count: > 0 };

    public bool HasTargets() => Targets is { Count: > 0 };
}
