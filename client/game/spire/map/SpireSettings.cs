using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Spire.Chests;

namespace Tessary.Client.Game.Spire.Map;

/// <summary>A settings record: where mystery chests can lie on one level.</summary>
public sealed class MysteryChestPositions
{
    public List<MysteryChestPositionData> Chests { get; set; } = [];
}

/// <summary>A settings record: the pictures and positions of the encounters on one level.</summary>
public sealed class SpireEncounterImages
{
    public List<SpireEncounterImageData> SpireMapImageData { get; set; } = [];
}

/// <summary>A settings record: the gates of one level.</summary>
public sealed class SpireGateImages
{
    public List<SpireGateImageData> Gates { get; set; } = [];
}

/// <summary>Reads the layout of a level's map. An object without settings gets a position far off the screen.</summary>
public static class SpireSettings
{
    public static SpireEncounterImageData GetSpireEncounterImageData(this ISettings settings, string assetId, int id) =>
        settings.LoadFromBundle<SpireEncounterImages>(assetId + "_encounter_images", SpireConstants.MapBundle)
            ?.SpireMapImageData.Find(point => point.Id == id)
        ?? Report("NoEncounterImageDataFound", $"There was no image data for Id: {id}", new SpireEncounterImageData());

    public static SpireGateImageData GetSpireGateImageData(this ISettings settings, string assetId, int id) =>
        settings.LoadFromBundle<SpireGateImages>(assetId + "_gate_configs", SpireConstants.MapBundle)
            ?.Gates.Find(gate => gate.Id == id)
        ?? Report("NoGateImageDataFound", $"There was no image data for Id: {id}", new SpireGateImageData());

    public static Vector2 GetMysteryChestPosition(this ISettings settings, string assetId, int chestLocationId) =>
        (settings.LoadFromBundle<MysteryChestPositions>(assetId + "_mystery_chest_positions", SpireConstants.MapBundle)
            ?.Chests.Find(chest => chest.ChestLocationId == chestLocationId)
        ?? Report("NoMysteryChestDataFound", $"There was no data for Id: {chestLocationId}", new MysteryChestPositionData()))
            .Position;

    public static int GetEncounterSizeMaxPortraits(this ISettings settings, SpireMapPointSize size) =>
        settings.LoadFromBundle<EncounterSizeMaxPortrait>(nameof(EncounterSizeMaxPortrait), SpireConstants.BodyBundle)
            ?.GetValue(size) ?? 0;

    private static T Report<T>(string key, string message, T fallback)
    {
        ErrorTracking.RecordException(key, message);
        return fallback;
    }
}
