using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Research;

/// <summary>A technology of the player's own tree. It never changes: progress makes a new one.</summary>
public interface ITechTreeTechnology
{
    string Id { get; }

    ITechTreeTechnologyConfig TechTreeTechnologyConfig { get; }

    /// <summary>The good whose production it boosts, if any.</summary>
    ResourceType? BoostedGood { get; }

    TechTreeTechnologyProgress Progress { get; }

    string? IconId { get; }

    bool HasLockedGate();
}
