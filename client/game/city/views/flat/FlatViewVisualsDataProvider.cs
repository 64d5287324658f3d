/*
 * Decides which colour and icon stand for a building in the flat view. GetDisplayTypeForEntity
 * first sorts the entity into a kind, and the icon and colour methods then look that kind up in
 * the settings through EntryOf. No result is stored here, so each call works from what the
 * injected models report at that moment.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.City.Views.Flat;

public interface IFlatViewVisualsDataProvider
{
    FlatViewDisplayType GetDisplayTypeForEntity(ICityEntity entity);

    Sprite? GetIconForEntity(ICityEntity entity);

    /// <summary>The colour for the entity's kind. It is fully transparent if the settings have no colour for that kind.</summary>
    Color GetColorForEntity(ICityEntity entity);

    Color GetDisconnectedColor();
}

public sealed class FlatViewVisualsDataProvider(
    ISettings settings, IOwnPlayerModelDataProvider player, IEffectsModelDataProvider effects,
    ICityEntityConfigsModelDataProvider configs) : IFlatViewVisualsDataProvider
{
    /// <summary>
    /// The last rule, by entity type, used when neither the event, race nor base name rules have
    /// decided. A type that is left out becomes Unknown.
    /// </summary>
    private static readonly Dictionary<CityEntityType, FlatViewDisplayType> ByType = new()
    {
        [CityEntityType.CITY_EXPANSION] = FlatViewDisplayType.Invisible,
        [CityEntityType.PREMIUM_EXPANSION] = FlatViewDisplayType.Invisible,
        [CityEntityType.PROVINCE_EXPANSION] = FlatViewDisplayType.Invisible,
        [CityEntityType.TOWN_HALL] = FlatViewDisplayType.TownHall,
        [CityEntityType.WORKER_HUT] = FlatViewDisplayType.WorkerHut,
        [CityEntityType.TRADER] = FlatViewDisplayType.Trader,
        [CityEntityType.ACADEMY] = FlatViewDisplayType.Academy,
        [CityEntityType.ARMORY] = FlatViewDisplayType.Military,
        [CityEntityType.BARRACK] = FlatViewDisplayType.Military,
        [CityEntityType.CULTURE] = FlatViewDisplayType.Culture,
        [CityEntityType.CULTURE_RESIDENTIAL] = FlatViewDisplayType.Culture,
        [CityEntityType.RESIDENTIAL] = FlatViewDisplayType.Residence,
        [CityEntityType.PREMIUM_RESIDENTIAL] = FlatViewDisplayType.Residence,
        [CityEntityType.WORKSHOP] = FlatViewDisplayType.Workshop,
        [CityEntityType.PREMIUM_WORKSHOP] = FlatViewDisplayType.Workshop,
        [CityEntityType.PORTAL] = FlatViewDisplayType.Races,
        [CityEntityType.ANCIENT_WONDER] = FlatViewDisplayType.AncientWonders,
        [CityEntityType.MANUFACTURE] = FlatViewDisplayType.Manufactories,
    };

    public FlatViewDisplayType GetDisplayTypeForEntity(ICityEntity entity)
    {
        var config = entity.CityEntityConfig;
        // This rule comes first, so an event building or an expiring one never reaches the race,
        // base name and type rules below.
        if (config.IsEventBuilding || entity.Type == CityEntityType.EXPIRING)
        {
            // Expired needs both tests. An event building of another type stays NonPurchaseable,
            // whatever the effects say.
            return entity.Type == CityEntityType.EXPIRING && effects.IsCityEntityExpired(entity)
                ? FlatViewDisplayType.Expired
                : FlatViewDisplayType.NonPurchaseable;
        }

        // The category is read from the config found for the base name, and from the entity's own
        // config if there is none.
        if ((configs.GetCityEntityConfigForEntityBaseName(config.BaseEntityName) ?? config).Category == CityEntityCategory.Races)
            return FlatViewDisplayType.Races;
        // Base names go before types, because ByType knows only the general kind: a BARRACK named
        // "M_Orcs_Barracks" becomes Military_TrainingGrounds, while a BARRACK with a base name not
        // listed here becomes Military.
        var type = config.BaseEntityName switch
        {
            "M_Humans_Barracks" or "M_Elves_Barracks" => FlatViewDisplayType.Military_Barracks,
            "M_Fairies_Barracks" => FlatViewDisplayType.Military_MercenaryCamp,
            "M_Orcs_Barracks" => FlatViewDisplayType.Military_TrainingGrounds,
            _ => ByType.GetValueOrDefault(entity.Type, FlatViewDisplayType.Unknown),
        };
        // ByType has no entry for streets, so Unknown is a normal result for them and is not
        // reported.
        if (type == FlatViewDisplayType.Unknown && !entity.IsStreet())
        {
            ErrorTracking.RecordException(
                "FlatViewResolvedEntityWasUnknown",
                $"{config.Name} was not able to get resolved to flat view visual type. Not a street.");
        }

        return type;
    }

    public Sprite? GetIconForEntity(ICityEntity entity)
    {
        var type = GetDisplayTypeForEntity(entity);
        // Only a missing entry is reported. An entry without a picture for the player's race gives
        // its Fallback, and if that is null too, the caller gets null without a report.
        if (EntryOf(type) is { } entry)
            return entry.GetSprite(player.Race);
        ErrorTracking.RecordException("MissingFlatViewIconSprite", $"There is no FlatViewIconSprite for FlatViewIcon {type}");
        return null;
    }

    public Color GetColorForEntity(ICityEntity entity) => EntryOf(GetDisplayTypeForEntity(entity))?.Color ?? Color.Clear;

    /// <summary>
    /// Shares the entry of the Expired kind, so a new colour there also changes disconnected
    /// buildings.
    /// </summary>
    public Color GetDisconnectedColor() => EntryOf(FlatViewDisplayType.Expired)?.Color ?? Color.Clear;

    /// <summary>
    /// Null means either that there are no settings or that they lack this kind; callers treat both
    /// alike.
    /// </summary>
    private FlatViewDisplay? EntryOf(FlatViewDisplayType type) =>
        settings.GetFlatViewSettings()?.Entries.GetValueOrDefault(type);
}
