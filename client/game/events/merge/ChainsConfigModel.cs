using Tessary.Api.Records;

namespace Tessary.Client.Game.Events.Merge;

/// <param name="Links">The ids of the pieces in the chain. Two equal pieces merge into the next piece of the chain.</param>
public sealed record ChainConfig(string Id, string Name, string Description, IReadOnlyList<string> Links);

public interface IChainsConfigManipulator
{
    void SetConfigs(List<ChainVO> chains);
}

public interface IChainsConfigDataProvider
{
    ChainConfig? GetChain(string chainId);

    ChainConfig? GetChainForCell(string? cellContent);

    /// <summary>Whether the two pieces can be merged. They must be equal, and not the last piece of their chain.</summary>
    bool IsMergeable(string? cellContentA, string? cellContentB);

    bool IsLastInChain(string? cellContent);
}

public sealed class ChainsConfigModel : InvalidatableModel, IChainsConfigManipulator, IChainsConfigDataProvider
{
    private ChainConfig[] chains = [];

    public void SetConfigs(List<ChainVO> chains) =>
        this.chains = [.. (chains ?? []).Select(vo => new ChainConfig(vo.id, vo.name, vo.description, [.. vo.links ?? []]))];

    public ChainConfig? GetChain(string chainId) => Array.Find(chains, chain => chain.Id == chainId);

    public ChainConfig? GetChainForCell(string? cellContent) =>
        cellContent is null ? null : Array.Find(chains, chain => chain.Links.Contains(cellContent));

    public bool IsMergeable(string? cellContentA, string? cellContentB) =>
        cellContentA == cellContentB && GetChainForCell(cellContentA) is { } chain && chain.Links[^1] != cellContentA;

    public bool IsLastInChain(string? cellContent) =>
        GetChainForCell(cellContent)?.Links[^1] == cellContent && cellContent is not null;

    public override void Invalidate() => chains = [];
}
