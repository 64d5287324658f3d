/*
 * Loads the player's effects from the startup data into the effects model. First it gives the big
 * culture effects their target buildings.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Game.Buildings.Configs;

namespace Tessary.Client.Game.Buildings.Effects;

/// <summary>
/// Runs after the building configurations are parsed, because BigCultureBuildings reads them.
/// </summary>
[After(typeof(CityEntityConfigsStartupParser))]
public sealed class EffectsParser(
    IEffectsModelSetters model, IEffectConfigModelDataProvider configs, ICityEntityConfigsModelDataProvider buildings)
    : IStartupParser
{
    private const string BIG_CULTURE_BUILDINGS = "big_culture_building";

    public void Parse(StartupVO startup)
    {
        foreach (var config in configs.GetEffectConfigsByType(BIG_CULTURE_BUILDINGS) ?? [])
            config.SetTargets(BigCultureBuildings());
        // Without effect records the model keeps what it has.
        if (startup.effects is { } records)
            model.UpdateEffects(Effect.CreateAll(records, configs));
    }

    /// <summary>
    /// Both sides must differ from 1: a 2x2 building counts, a 1x3 one does not.
    /// </summary>
    private List<string> BigCultureBuildings() =>
    [
        .. new[] { CityEntityType.CULTURE, CityEntityType.CULTURE_RESIDENTIAL, CityEntityType.EXPIRING }
            .SelectMany(buildings.GetCityEntitiesForType)
            .Where(building => building is { Width: not 1, Length: not 1 })
            .Select(building => building.BaseEntityName),
    ];
}
