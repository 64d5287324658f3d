using Tessary.Client.Game.City.Streets;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.City.Views.Inhabitants;

/// <summary>What street characters need to know of the city that is shown.</summary>
public interface IInhabitedCity
{
    InhabitantsStreetsProvider Streets { get; }

    Race? GetCurrentRace();

    int GetTechnologyIndex();

    bool HasEntityWithBaseName(string? baseName);
}
