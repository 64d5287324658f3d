using Tessary.Api.Records;

namespace Tessary.Client.Game.Fellowships.Trophies;

/// <summary>A trophy that a fellowship can win in a tournament or in the spire.</summary>
public interface ITrophyConfig
{
    string Id { get; }

    string Name { get; }

    int Order { get; }

    /// <summary>How many chests or orbs a fellowship needs for the trophy, depending on the type of the trophy.</summary>
    int Requirement { get; }

    string Description { get; }
}

public sealed class TrophyConfig(TrophyConfigVO vo) : ITrophyConfig
{
    public string Id { get; } = vo.id;

    public string Name { get; } = vo.name;

    public int Order { get; } = vo.order;

    public int Requirement { get; } = vo.requirement;

    public string Description { get; } = vo.description;
}
