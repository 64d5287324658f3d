using Tessary.Api.Records;

namespace Tessary.Client.Game.Fellowships.Trophies;

/// <summary>A level that a fellowship can reach, and keeps a trophy of.</summary>
public interface ITrophyConfig
{
    string Id { get; }

    string Name { get; }

    int Order { get; }

    /// <summary>The points it takes.</summary>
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
