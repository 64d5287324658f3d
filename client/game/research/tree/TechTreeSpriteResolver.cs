/*
 * Looks up technology pictures in two asset bundles and reports the ones it cannot find. Icons are
 * found by the technology's icon id, backgrounds by a name built from the chapter number and a
 * suffix. The two background methods share GetBoxBackground and differ only in that suffix. A
 * lookup that fails completely records an exception and returns null, so callers must accept a
 * missing picture.
 */
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Game.City.Views.Looks;

namespace Tessary.Client.Game.Research.Tree;

public interface ITechTreeSpriteResolver
{
    Sprite? GetTechnologyIcon(ITechTreeTechnology technology);

    Sprite? GetProgressBarBackground(ITechTreeTechnology technology);

    Sprite? GetTechNameBackground(ITechTreeTechnology technology);
}

/// <summary>Finds the pictures of technologies. A chapter without its own backgrounds uses those of the first chapter.</summary>
public sealed class TechTreeSpriteResolver(IAllAssetsProvider assets) : ITechTreeSpriteResolver
{
    private const string TECHNOLOGY_ICON_ASSET_BUNDLE = "techtree_icons";
    private const string TECHNOLOGY_BOX_BACKGROUND_ASSET_BUNDLE = "techtree_chapter_backgrounds";
    private const string TECHNOLOGY_BOX_BACKGROUND = "ui_techtree_box_header_chapter";
    private const string TECHNOLOGY_BOX_BACKGROUND_TECH_NAME_SUFFIX = "_0", TECHNOLOGY_BOX_BACKGROUND_PROGRESSBAR_SUFFIX = "_1";
    private const int TECHNOLOGY_BOX_BACKGROUND_FALLBACK_SECTION = 1;

    public Sprite? GetTechnologyIcon(ITechTreeTechnology technology)
    {
        // A technology without an icon id takes the same path as one whose sprite is missing.
        if (technology.IconId is { } icon && assets.GetUISprite(icon, TECHNOLOGY_ICON_ASSET_BUNDLE) is { } sprite)
            return CityPictures.ForWindow(sprite);
        ErrorTracking.RecordException(
            "TechTreeIconNotFound", $"There was no Tech Tree Icon found for '{technology.IconId}'.");
        return null;
    }

    public Sprite? GetProgressBarBackground(ITechTreeTechnology technology) =>
        GetBoxBackground(technology, TECHNOLOGY_BOX_BACKGROUND_PROGRESSBAR_SUFFIX);

    public Sprite? GetTechNameBackground(ITechTreeTechnology technology) =>
        GetBoxBackground(technology, TECHNOLOGY_BOX_BACKGROUND_TECH_NAME_SUFFIX);

    private Sprite? GetBoxBackground(ITechTreeTechnology technology, string suffix)
    {
        // For chapter 3 and the name suffix this asks for ui_techtree_box_header_chapter3_0, then
        // for ui_techtree_box_header_chapter1_0. The error is recorded only when both are missing.
        if ((Load(technology.TechTreeTechnologyConfig.Section) ?? Load(TECHNOLOGY_BOX_BACKGROUND_FALLBACK_SECTION)) is { } sprite)
            return sprite;
        ErrorTracking.RecordException(
            "TechnologyBoxBackgroundNotFound", $"No progress bar background found for technology box for {technology.Id}");
        return null;

        Sprite? Load(int section) => assets.GetSpriteIfAvailable(
            $"{TECHNOLOGY_BOX_BACKGROUND}{section}{suffix}", TECHNOLOGY_BOX_BACKGROUND_ASSET_BUNDLE);
    }
}
