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
