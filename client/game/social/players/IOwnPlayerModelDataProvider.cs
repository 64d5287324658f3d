using Tessary.Client.Game.Research;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Social.Players;

/// <summary>The signed-in player. Zero and null until the start-up data is in, and again after logout.</summary>
public interface IOwnPlayerModelDataProvider
{
    int Id { get; }

    Race? Race { get; }

    string? Username { get; }

    string? CityName { get; }

    /// <summary>The research chapter reached.</summary>
    ITechTreeTechnologySectionConfig? TechnologySection { get; }

    /// <summary>Asking before the start-up data is reported, and gives 1.</summary>
    int TechnologySectionIndex { get; }

    int Rank { get; }

    int Points { get; }

    bool IsNameChangeable { get; }

    string? PortraitId { get; }

    /// <summary>Sentient and ascended goods come with later chapters; every other set is always unlocked.</summary>
    bool HasUnlockedResourcesSetID(ResourceSetId id);
}
