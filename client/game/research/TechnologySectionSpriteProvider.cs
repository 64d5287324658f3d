/*
 * Finds the banner and the small icon of a chapter by its number. Banners are looked up in an
 * index built from the asset paths, while the path of a small icon is composed from the number. A
 * null number yields null without a report; a failed lookup is reported.
 */
using Tessary.Client.Core.Content.Sprites;
using Tessary.Client.Core.Content.Sprites.Resolvers;

namespace Tessary.Client.Game.Research;

public interface ITechnologySectionSpriteProvider
{
    Sprite? GetSectionBannerByIndex(int? index);

    Sprite? GetSmallSpriteForSection(int? section);
}

public sealed class TechnologySectionSpriteProvider(IBaseSpriteResolver sprites) : ITechnologySectionSpriteProvider
{
    /// <summary>
    /// Built on first use and then kept, so the asset paths are scanned once per provider.
    /// </summary>
    private Dictionary<int, string> BannerPathsByIndex => field ??= FindBanners();

    public Sprite? GetSectionBannerByIndex(int? index) => index is null
        ? null
        : BannerPathsByIndex.TryGetValue(index.Value, out var path)
            ? sprites.GetOptionalSprite(path)
            : MissingSprite.Report("SectionBannerNotFound", $"Could not find section banner with index: {index}");

    public Sprite? GetSmallSpriteForSection(int? section) => section is null
        ? null
        : sprites.GetOptionalSprite($"ui/sections/section{section}_small")
            ?? MissingSprite.Report("TechSmallSectionIconNotFound", $"Not found for section: {section}");

    private static Dictionary<int, string> FindBanners()
    {
        var banners = new Dictionary<int, string>();
        foreach (var path in Sprite.PathsIn(Stage.Current.Assets, "Banners"))
        {
            var name = Path.GetFileName(path);
            // The number is what remains of the name without "section": "section12" gives 12. If
            // two names give the same number, the later path wins.
            if (int.TryParse(name.Replace("section", ""), out var index))
                banners[index] = path;
            else
                ErrorTracking.RecordException("SectionBannerSpriteNotParsed", "Could not parse section banner: " + name);
        }

        return banners;
    }
}
