/*
 * Looks up spire settings in asset bundles: the pictures of a level's encounters and the portrait
 * limit for a point size. Both lookups give a usable value when the asset is missing.
 */
using Tessary.Client.Core.Content.Sprites;
using Tessary.Client.Core.Frame.Settings;

namespace Tessary.Client.Game.Spire;

public static class SpireSettings
{
    /// <summary>After a report, a record without pictures for a point that the level does not describe.</summary>
    public static SpireEncounterImageData GetSpireEncounterImageData(this ISettings settings, string assetId, int id)
    {
        var level = settings.LoadFromBundle<SpireEncounterImages>(assetId + "_encounter_images", SpireConstants.MAP_BUNDLE);
        // A missing level asset and a missing point both fail this pattern, so both end in the
        // report below.
        if (level?.SpireMapImageData.Find(point => point.Id == id) is { } found)
            return found;
        ErrorTracking.RecordException("NoEncounterImageDataFound", $"There was no image data for Id: {id}");
        return new SpireEncounterImageData();
    }

    /// <summary>
    /// Gives 0 if the asset cannot be loaded.
    /// </summary>
    public static int GetEncounterSizeMaxPortraits(this ISettings settings, SpireMapPointSize size) =>
        settings.LoadFromBundle<EncounterSizeMaxPortrait>(nameof(EncounterSizeMaxPortrait), SpireConstants.BODY_BUNDLE)
            ?.GetValue(size) ?? 0;
}
