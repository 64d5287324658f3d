using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Wonders;

/// <summary>A task to complete before an ancient wonder can be built or upgraded: either its runes or its research.</summary>
public interface IPhase
{
    PhaseStatus PhaseStatus { get; }

    /// <summary>Tells the player what to do to complete the phase.</summary>
    string InfoText { get; }

    /// <summary>Whether the owner has marked this wonder as the one that other players should help with first.</summary>
    bool IsFavourite { get; }

    ResourceType? ShardResourceType { get; }
}
