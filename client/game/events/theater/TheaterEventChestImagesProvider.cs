using Tessary.Client.Game.Events.Chests;

namespace Tessary.Client.Game.Events.Theater;

public interface ITheaterEventChestImagesProvider
{
    /// <summary>The chest's picture in the style of the event. If it is missing, reports an error and returns null.</summary>
    Sprite? GetChestImage(ChestConfig? chestConfig);

    /// <summary>The picture of the chest with its lid open, or the closed one if the event has no such picture.</summary>
    Sprite? GetOpenedChestImage(ChestConfig? chestConfig);
}

public sealed class TheaterEventChestImagesProvider(IEventPictures pictures) : ITheaterEventChestImagesProvider
{
    private const string EVENT_CHEST_PATH = "chests/", CHEST_IMAGE_PREFIX = "theater_event_chest";

    public Sprite? GetChestImage(ChestConfig? chestConfig)
    {
        if (chestConfig is null)
            ErrorTracking.Log("No chestconfig passed for chest image resolution. Using default size 0");
        var path = PathOf(chestConfig);
        var sprite = pictures.GetEventSpecificSpriteIfAvailable(path);
        if (sprite is null)
        {
            ErrorTracking.RecordException(
                "MissingTheaterEventChestImage", $"Sprite {path} doesn't exist in assetbundle eventimages");
        }

        return sprite;
    }

    public Sprite? GetOpenedChestImage(ChestConfig? chestConfig) =>
        pictures.GetEventSpecificSpriteIfAvailable($"{PathOf(chestConfig)}_open") ?? GetChestImage(chestConfig);

    private static string PathOf(ChestConfig? chestConfig) => $"{EVENT_CHEST_PATH}{CHEST_IMAGE_PREFIX}{chestConfig?.Size ?? 0}";
}
