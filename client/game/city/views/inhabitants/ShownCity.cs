using Tessary.Client.Core.Accounts;
using Tessary.Client.Game.City.Streets;
using Tessary.Client.Game.WorldMap.Visiting;

namespace Tessary.Client.Game.City.Views.Inhabitants;

/// <summary>What street characters need to know of the city that is shown.</summary>
public interface IInhabitedCity
{
    InhabitantsStreetsProvider Streets { get; }

    Race? GetCurrentRace();

    int GetTechnologyIndex();

    bool HasEntityWithBaseName(string? baseName);
}

/// <summary>The player's own city, or the one being visited.</summary>
public sealed class ShownCity(ICurrentCityDataProvider city) : IInhabitedCity
{
    public InhabitantsStreetsProvider Streets => city.GetInhabitantsStreetsProvider();

    public Race? GetCurrentRace() => city.GetCurrentRace();

    public int GetTechnologyIndex() => city.GetTechnologyIndex();

    public bool HasEntityWithBaseName(string? baseName) => city.GetCurrentDataProvider()?.HasEntityWithBaseName(baseName) == true;
}
