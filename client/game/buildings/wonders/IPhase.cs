using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Wonders;

/// <summary>What an ancient wonder waits for before its next level.</summary>
public interface IPhase
{
    PhaseStatus PhaseStatus { get; }

    /// <summary>What the player must do first, while the phase is not complete.</summary>
    string InfoText { get; }

    /// <summary>Whether its owner asks for help with this wonder before others.</summary>
    bool IsFavourite { get; }

    ResourceType? ShardResourceType { get; }
}
