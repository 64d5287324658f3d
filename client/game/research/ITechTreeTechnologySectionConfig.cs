using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Research;

/// <summary>A chapter of the research tree.</summary>
public interface ITechTreeTechnologySectionConfig
{
    int Index { get; }

    Race? GuestRace { get; }

    string? Description { get; }
}
