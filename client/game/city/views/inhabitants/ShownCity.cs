using Tessary.Client.Core.Accounts;
using Tessary.Client.Game.City.Streets;
using Tessary.Client.Game.WorldMap.Visiting;

namespace Tessary.Client.Game.City.Views.Inhabitants;

/// <summary>The data of the shown city that decides which characters walk on its streets, and where.</summary>
public interface IInhabitedCity
{
    InhabitantsStreetsProvider Streets { get; }

    Race? GetCurrentRace();

    int GetTechnologyIndex();

    bool HasEntityWithBaseName(string? baseName);
}

/// <summary>The player's own city, or the city that the player is visiting.</summary>
public sealed class ShownCity(ICurrentCityDataProvider city) : IInhabitedCity
{
    public InhabitantsStreetsProvider Streets => city.GetInhabitantsStreetsProvider();

    public Race? GetCurrentRace() => city.GetCurrentRace();

    public int GetTechnologyIndex() => city.GetTechnologyIndex();

    public bool HasEntityWithBaseName(string? baseName) => city.GetCurrentDataProvider()?.HasEntityWithBaseName(baseName) == true;
}
