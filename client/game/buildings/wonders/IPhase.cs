using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Wonders;

/// <summary>What an ancient wonder waits for before its next level.</summary>
public interface IPhase
{
    PhaseStatus PhaseStatus { get; }

    /// <summary>Tells the player what to do to complete the phase.</summary>
    string InfoText { get; }

    /// <summary>Whether the owner has marked this wonder as the one that other players should help with first.</summary>
    bool IsFavourite { get; }

    ResourceType? ShardResourceType { get; }
}
