/*
 * Answers the questions about street characters from the player's own models only, so the answers
 * stay those of the own city whichever city is shown. The street provider is created once and
 * kept.
 */
using Tessary.Client.Game.City.Map;
using Tessary.Client.Game.City.Streets;
using Tessary.Client.Game.Model.Players;

namespace Tessary.Client.Game.City.Views.Inhabitants;

public sealed class OwnInhabitedCity(
    IOwnPlayerModelDataProvider player, ICityModelDataProvider city, IOwnStreetDataProvider streets)
    : IInhabitedCity
{
    public InhabitantsStreetsProvider Streets { get; } = new(streets);

    public Race? GetCurrentRace() => player.Race;

    public int GetTechnologyIndex() => player.TechnologySectionIndex;

    public bool HasEntityWithBaseName(string? baseName) => city.HasEntityWithBaseName(baseName);
}
