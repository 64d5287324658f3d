using System.Runtime.CompilerServices;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.City.Seasons;

namespace Tessary.Client.Game.City.Views.Looks;

/// <summary>Finds the pictures of the city that ship with the client.</summary>
public static class CityPictures
{
    public const int StreetPieces = 16;

    private const string Coarse = "low/";

    /// <summary>Returns the building's picture for its level or, if that picture is missing, for a lower level.</summary>
    /// <param name="variant">A number from 0 to just below 1, which selects one of several pictures.</param>
    public static Sprite? Building(ICityEntityConfig config, AssetResolution resolution, double variant = 0)
    {
        // Does not decode the picture yet, because it may never be drawn.
        using var scope = Texture.PutOffDecoding();
        for (var tier = TierOf(config); tier > 0; tier--)
        {
            if (Load($"buildings/{config.BaseEntityName}_{tier}", resolution) is { } usual)
                return variant == 0 ? usual : Choose(usual, variant);
        }

        return null;
    }

    public static Sprite? ConstructionSite(ICityEntityConfig config, AssetResolution resolution) =>
        Load($"construction/{(config.Race == Race.Elves ? "Elves_" : "")}{config.Width}x{config.Length}", resolution);

    /// <summary>
    /// Returns the picture of a street that connects to neighbours on certain sides, which are given as a bit mask.
    /// </summary>
    public static Sprite? Street(ICityEntityConfig config, int sides, AssetResolution resolution) =>
        Load($"streets/{config.Id}_{sides:00}", resolution);

    /// <summary>The picture of the sprite's shadow, if there is one. Draw it at the same position as the sprite.</summary>
    public static Sprite? ShadowOf(Sprite? sprite) =>
        sprite is null ? null : Stage.Current.Assets.Load<Sprite>(sprite.Path + "_shadow");

    /// <summary>The building without its moving part, and the moving part alone. Null if no part of the building moves.</summary>
    public static (Sprite Still, Sprite Moving)? PartsOf(Sprite sprite)
    {
        var assets = Stage.Current.Assets;
        return assets.Load<Sprite>(sprite.Path + "_moving") is { } moving && assets.Load<Sprite>(sprite.Path + "_still") is { } still
            ? (still, moving) : null;
    }

    /// <summary>Loads an effect, such as smoke, at the same resolution as the given picture of a building.</summary>
    public static Sprite? Effect(string name, Sprite picture) =>
        Load("effects/" + SeasonCovers.EffectFor(name), picture.Path.StartsWith(Coarse, StringComparison.Ordinal)
            ? AssetResolution.Lowest : AssetResolution.Highest);

    /// <summary>
    /// Returns the picture as most dialog windows show it: without snow in winter, and with a patch of grass below a building.
    /// </summary>
    public static Sprite ForWindow(Sprite sprite) => sprite.Path.StartsWith("city/", StringComparison.Ordinal)
        ? Stage.Current.Get<WindowPictures>().Known.GetValue(sprite, static sprite =>
        {
            var bare = SeasonCovers.Uncovered.Load<Sprite>(sprite.Path) ?? sprite;
            return new Sprite(bare.Texture, bare.Source)
            {
                Path = bare.Path,
                Anchor = bare.Anchor,
                PixelsPerUnit = bare.PixelsPerUnit,
                Ground = bare.Path.StartsWith("city/buildings/", StringComparison.Ordinal)
                    ? Load("ground/turf", AssetResolution.Highest) : null,
            };
        })
        : sprite;

    /// <summary>Returns the picture as it looks in the city, for example with snow in winter.</summary>
    public static Sprite ForCity(Sprite sprite) => Stage.Current.Assets.Load<Sprite>(sprite.Path) ?? sprite;

    /// <summary>Loads a picture from the folder <c>sprites/city</c>.</summary>
    public static Sprite? Load(string path, AssetResolution resolution) =>
        Stage.Current.Assets.Load<Sprite>((resolution == AssetResolution.Lowest ? Coarse + "city/" : "city/") + path);

    /// <summary>
    /// Loads a picture that is mostly seen from afar. It is decoded at half its size until the camera comes near.
    /// </summary>
    public static Sprite? LoadFar(string path, AssetResolution resolution)
    {
        using var scope = Texture.PutOffDecoding();
        var sprite = Load(path, resolution);
        sprite?.Texture.Prepare(0.5f);
        return sprite;
    }

    private static Sprite? Choose(Sprite usual, double variant)
    {
        var count = 1;
        while (FurtherVariant(usual, count) is not null)
            count++;
        return (int)(variant * count) is > 0 and var chosen ? FurtherVariant(usual, chosen) : usual;
    }

    private static Sprite? FurtherVariant(Sprite usual, int number) =>
        Stage.Current.Assets.Load<Sprite>($"{usual.Path}_{(char)('a' + number)}");

    private static int TierOf(ICityEntityConfig config)
    {
        if (config.IsEvolving)
            return config.EvolveStage;
        var type = config.Type;
        var (second, third) =
            type == CityEntityType.WORKER_HUT || type == CityEntityType.ACADEMY ? (2, 4)
            : type == CityEntityType.ANCIENT_WONDER ? (3, 5)
            : type == CityEntityType.TRADER || type == CityEntityType.PORTAL || type == CityEntityType.EXPIRING
                || type == CityEntityType.CULTURE || type == CityEntityType.CULTURE_RESIDENTIAL || IsOfGuests(config) ? (2, 3)
            : type == CityEntityType.RESIDENTIAL ? (2, 8) // Early, because new players upgrade residences first.
            : (5, 10);
        return config.Level >= third ? 3 : config.Level >= second ? 2 : 1;
    }

    private static bool IsOfGuests(ICityEntityConfig config) =>
        config.Race is { } race && race != Race.All && !race.IsMainRace();

    private sealed class WindowPictures
    {
        public ConditionalWeakTable<Sprite, Sprite> Known { get; } = [];
    }
}
