/*
 * Turns a league number into loaded sprites. It fetches the collection from the league bundle,
 * finds the entry for the number and loads each picture by the name given there. A missing
 * collection or entry ends the lookup with null.
 */
using Tessary.Client.Core.Content.Assets;

namespace Tessary.Client.Game.Events.Leagues;

public interface IEventLeagueSpriteResolver
{
    /// <summary>The pictures of a league. If they are not defined, reports an error and returns null.</summary>
    IEventLeagueSprites? GetLeagueSpriteConfig(int league);
}

public sealed class EventLeagueSpriteResolver(IAllAssetsProvider assets) : IEventLeagueSpriteResolver
{
    private const string LEAGUE_ASSET_BUNDLE_NAME = "event_leagues_assets";
    /// <summary>
    /// The class name is also the asset name, so renaming the class changes which asset is
    /// requested.
    /// </summary>
    private const string Collection = nameof(EventLeagueSpriteConfigCollection);

    public IEventLeagueSprites? GetLeagueSpriteConfig(int league)
    {
        if (assets.GetAsset<EventLeagueSpriteConfigCollection>(Collection, LEAGUE_ASSET_BUNDLE_NAME) is not { } collection)
            ErrorTracking.RecordException(Collection + "NotFound", $"Unable to find {Collection}.");
        else if (collection.SpriteConfigs.GetValueOrDefault(league) is not { } names)
            ErrorTracking.RecordException(Collection + "Misconfigured", $"{Collection} is missing entry for league {league}.");
        else
            return new EventLeagueSprites(Load(names.Banner), Load(names.Decoration), Load(names.CircleFull));
        return null;
    }

    /// <summary>
    /// Can give null for a single picture; the caller still gets a result with the others.
    /// </summary>
    private Sprite? Load(string name) => assets.GetUISprite(name, LEAGUE_ASSET_BUNDLE_NAME);
}
