/*
 * Turns a resource type into an icon by building a sprite name from the type's name and asking the
 * sprite providers for it. GetSpriteForResource first picks out the types with special sources
 * (race icons, season pass, events) and then tries the general icons. GetSpriteNameForResource
 * does the naming for the general, event and boosted icons, so a change there affects all three.
 * The result can depend on the player's race and the active event, and nothing is cached here.
 */
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Core.Content.Sprites;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.SeasonPass;
using Tessary.Client.Game.Resources.Provisions;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Resources;

/// <summary>An icon that looks different for each race.</summary>
public sealed record RaceResourceType(string Name)
{
    /// <summary>
    /// The names become part of the sprite name, so the worker's must be "builder", not "worker".
    /// </summary>
    public static readonly RaceResourceType POPULATION = new("population"), WORKER = new("builder");
}

/// <summary>Finds the icons of resources. If an icon is missing, reports an error and returns a question mark.</summary>
public interface IResourceSpriteResolver
{
    Sprite? GetSpriteForResource(ResourceType? type);

    /// <summary>
    /// Unlike the population and builder icons, this one is the same for each race.
    /// </summary>
    Sprite? GetUnitsIcon();

    /// <summary>The population icon for the player's race.</summary>
    Sprite? GetPopulationIcon();

    /// <summary>The builder icon for the player's race.</summary>
    Sprite? GetBuilderIcon();

    /// <summary>The icon of a good's relic. If the icon is missing, reports an error and returns null.</summary>
    Sprite? GetRelicSprite(ResourceType good);

    string GetSpriteNameForResource(ResourceType? type, string? prefix);

    Sprite? GetBoostedSpriteForResource(ResourceType type);
}

public sealed class ResourceSpriteResolver(
    IBaseSpriteResolver sprites,
    IOwnPlayerModelDataProvider ownPlayer,
    IResourceModelDataProvider resources,
    IAllAssetsProvider assets,
    ICurrencyEventDataProvider currencyEvent,
    IRaceSpecificMappingDataProvider raceSpecific,
    ISeasonPassSpritesResolver seasonPassSprites) : IResourceSpriteResolver
{
    private const string RELIC_ICON_PREFIX = "ui_icon_res_relic_", BOOSTED_SUFFIX = "_boosted";
    private const string ResourcePrefix = SpriteProviderConstants.RESOURCE_ICON_PREFIX;

    public Sprite? GetSpriteForResource(ResourceType? type)
    {
        type ??= ResourceType.UNKNOWN;
        // Comes before the set checks and the general lookup, because these icons need the race
        // suffix that RaceIcon adds.
        if (type == ResourceType.POPULATION || type == ResourceType.REQUIRED_POPULATION)
            return GetPopulationIcon();
        if (type == ResourceType.Building.WORKER)
            return GetBuilderIcon();
        if (IsIn(ResourceSetId.SEASON_PASS, type))
            return seasonPassSprites.GetSeasonResourceSprite(type);
        var isOfEvent = IsIn(ResourceSetId.EVENT_CURRENCY, type) || IsIn(ResourceSetId.TILE_EVENT_TOOLS, type);
        // Each step runs only if the one before gave null: the event's own picture, then the UI
        // icon, then the sprite with the general icon prefix. Types outside the event sets skip
        // the first step.
        return (isOfEvent ? EventIcon(type) : null)
            ?? sprites.GetUiIcon(GetSpriteNameForResource(type, ResourcePrefix))
            ?? sprites.GetSpriteForName(GetSpriteNameForResource(type, SpriteProviderConstants.ICON_PREFIX));
    }

    public Sprite? GetUnitsIcon() => sprites.GetSpriteForName(BarrackIcons.BARRACKS_HUMANS);

    public Sprite? GetPopulationIcon() => RaceIcon(RaceResourceType.POPULATION);

    public Sprite? GetBuilderIcon() => RaceIcon(RaceResourceType.WORKER);

    /// <summary>
    /// Expects the good, not its relic, since the prefix already contains "relic_". A good named
    /// "steel" gives a name that ends in "ui_icon_res_relic_steel".
    /// </summary>
    public Sprite? GetRelicSprite(ResourceType good) =>
        sprites.GetSpriteWithErrorTracking(SpriteProviderConstants.RESOURCE_ICONS_PATH + RELIC_ICON_PREFIX + good);

    public string GetSpriteNameForResource(ResourceType? type, string? prefix)
    {
        const string Demand = ProvisionResourcesConstants.REQUIRED_RESOURCE_TYPE_PREFIX;
        var id = (type ?? ResourceType.UNKNOWN).GetName();
        // A required resource shares the icon of the resource itself, so the prefix is cut off.
        // This must happen before the race lookup, which is given the bare id.
        if (id.StartsWith(Demand, StringComparison.Ordinal))
            id = id[Demand.Length..];
        // If the player's race has no mapping, the template id itself is kept.
        if (raceSpecific.IsRaceSpecificTemplate(id))
            id = raceSpecific.GetRaceSpecificId(ownPlayer.Race, id) ?? id;
        // Comes after the race mapping, so that a mapped id is lowercased too, and before the
        // case-sensitive prefix test below.
        id = id.ToLowerInvariant();
        // All sizes of an instant item share one picture.
        if (id.StartsWith(SpriteProviderConstants.INSTANT_ITEM_ID_PREFIX, StringComparison.Ordinal))
            id = id.TrimEnd([.. SpriteProviderConstants.NUMERALS]).TrimEnd('_');
        return prefix + id;
    }

    /// <summary>
    /// Adds the suffix after the name is complete. There is no fallback to the normal icon here.
    /// </summary>
    public Sprite? GetBoostedSpriteForResource(ResourceType type) =>
        sprites.GetSpriteForName(GetSpriteNameForResource(type, ResourcePrefix) + BOOSTED_SUFFIX);

    private bool IsIn(ResourceSetId set, ResourceType type) => resources.IsResourceInResourceSet(type, set);

    /// <summary>
    /// Without a race the suffix is left out, so the name ends in "population" or "builder".
    /// </summary>
    private Sprite? RaceIcon(RaceResourceType icon) =>
        sprites.GetSpriteForName(ResourcePrefix + icon.Name + (ownPlayer.Race is { } race ? $"_{race}" : ""));

    private Sprite? EventIcon(ResourceType type)
    {
        // Without an active event that has a non-empty subtype there is nowhere to look, so this
        // returns null without reporting an error.
        if (currencyEvent.GetActiveEvent() is not { SubType: { Length: > 0 } tag })
            return null;
        if (assets.GetUISprite(GetSpriteNameForResource(type, ResourcePrefix), "eventimages", tag) is { } sprite)
            return sprite;
        // A missing event picture is reported, but the null result still lets GetSpriteForResource
        // go on to the general icons.
        ErrorTracking.RecordException(
            "EventCurrencySpriteNotFoundInAssetBundle", $"No sprite found for {type} for event {tag}. Using fallback");
        return null;
    }
}
