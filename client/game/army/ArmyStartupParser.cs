/*
 * Fills the army models from the server's startup data. Parse first stores the sizes and the
 * researched units, then derives the top unit of each type, and then adds the squads and the
 * buildings that train units. The order matters, because FindTopUnits reads the researched units
 * back from the army model.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.City.Map;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Army;

/// <summary>A kind of building that trains units.</summary>
public interface IUnitOrigin
{
    /// <summary>The building's base name, which all of its levels share.</summary>
    string Id { get; }

    string Name { get; }

    /// <summary>Whether the city had such a building when the player logged in.</summary>
    bool IsBuilt { get; }

    int OrderIndex { get; }
}

public sealed record UnitOrigin(string Id, string Name, bool IsBuilt, int OrderIndex) : IUnitOrigin;

/// <summary>
/// The player's race must be known first, because it decides which units and origins are read.
/// </summary>
[After(typeof(OwnPlayerStartupParser))]
public sealed class ArmyStartupParser(
    IUnitConfigDataProvider units,
    IUnitConfigModelSetters unitSetters,
    IArmyModelGetters army,
    IArmyModelSetters armySetters,
    IUnitsTrainingModelSetters training,
    ICityEntityConfigsModelDataProvider buildings,
    ICityModelDataProvider city,
    IOwnPlayerModelDataProvider player) : IStartupParser
{
    public void Parse(StartupVO startup)
    {
        var details = startup.army_details;
        training.SetBarracksTrainingSize(details.baseClusterSize);
        armySetters.InitializeArmyDetails(details);
        // A missing list counts as no researched units.
        armySetters.SetAvailableUnitTypes((details.availableUnitTypeIds ?? []).Select(units.GetUnitConfig));
        // Must come after SetAvailableUnitTypes; otherwise no unit would count as researched and
        // each type would get level 1.
        armySetters.SetTopUnitsInUpgradeChain(FindTopUnits());
        // Each squad added here also fires ArmySquadAddedSignal.
        foreach (var squad in new UnitSquadVOConverter(units).GetSquadsFromUnitSquadVOs(details.unitSquads))
            armySetters.AddUnitsSquad(squad);
        AddOrigins();
    }

    private OrderedDictionary<string, IUnitConfig> FindTopUnits()
    {
        OrderedDictionary<string, IUnitConfig> top = [];
        foreach (var chain in units.GetRaceSpecificIterator(player.Race).GroupBy(unit => unit.BaseName))
        {
            // MaxBy returns null if nothing in the chain is researched. If levels 1 and 2 of three
            // are researched, level 2 is chosen; if none is, the next line takes level 1.
            var best = chain.Where(army.IsUnitAvailable).MaxBy(unit => unit.UnitLevel);
            top[chain.Key] = best ?? units.GetUnitConfigByBaseName(chain.Key, 1);
        }

        return top;
    }

    private void AddOrigins()
    {
        // Units without an origin are dropped, and a building that trains several units is handled
        // once.
        foreach (var origin in units.GetRaceSpecificIterator(player.Race).Select(unit => unit.Origin).OfType<string>().Distinct())
        {
            // An origin without a building config is skipped, since its name and display order
            // come from there.
            if (buildings.GetCityEntityConfigForEntityBaseName(origin) is { } building)
                unitSetters.AddUnitOrigin(
                    new UnitOrigin(origin, building.Name, city.HasEntityWithBaseName(origin), building.DisplayOrder));
        }
    }
}
