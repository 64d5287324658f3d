using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Events.Theater;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Events.Tiles;

/// <summary>Provides the pictures of the board, which are different for each event.</summary>
public interface ITileEventSpriteResolver
{
    Sprite? GetTileSprite(ITileEventCell cell);

    /// <summary>Returns null if the cell does not hold a chest.</summary>
    Sprite? GetChestSprite(ITileEventCell cell);

    Sprite? GetResourceSprite(ResourceType type);

    /// <summary>The picture of the ground below the tiles. It is repeated to fill the board.</summary>
    Sprite? GetGroundSprite();
}

public sealed class TileEventSpriteResolver(
    IEventPictures pictures, IChestsDataProvider chests, ITheaterEventChestImagesProvider chestImages) : ITileEventSpriteResolver
{
    private const string TILE_PREFIX = "tiles/ui_tile_", UI_PREFIX = "tiles/ui_";

    public Sprite? GetTileSprite(ITileEventCell cell) => Find(TILE_PREFIX + cell.AssetName);

    public Sprite? GetChestSprite(ITileEventCell cell) =>
        cell.Reward is ReceiveChestReward { ChestId: var id } && chests.GetChest(id) is { } chest
            ? chestImages.GetChestImage(chest)
            : null;

    public Sprite? GetResourceSprite(ResourceType type) => Find(UI_PREFIX + type);

    public Sprite? GetGroundSprite() => Find(UI_PREFIX + "ground");

    private Sprite? Find(string path) => pictures.GetEventSpecificSpriteIfAvailable(path);
}

/// <summary>The pictures and overlays of a cell.</summary>
/// <param name="TileSprite">The picture that covers the cell. Null if the cell is cleared.</param>
public readonly record struct TileSpriteConfiguration(
    Sprite? TileSprite, bool ShowInactiveOverlay, Sprite? TileRewardSprite, bool ShowClearableOverlay, bool ShowUsableOverlay);

public interface ITileEventTileConfigurationFactory
{
    TileSpriteConfiguration GetTileSpriteConfiguration(ITileEventCell cell);
}

public sealed class TileEventTileConfigurationFactory(
    ITileEventSpriteResolver sprites, IRewardSpriteResolver rewardSprites, IResourceModelDataProvider resources,
    ITileEventViewDataProvider view) : ITileEventTileConfigurationFactory
{
    public TileSpriteConfiguration GetTileSpriteConfiguration(ITileEventCell cell) => new(
        cell.State == TileEventCellState.CLEAR ? null : sprites.GetTileSprite(cell),
        !cell.IsActive,
        GetRewardSprite(cell),
        cell is { State: TileEventCellState.CLEARABLE, IsActive: true },
        view.CurrentTool?.CanPlace(cell) == true);

    private Sprite? GetRewardSprite(ITileEventCell cell) => cell.Reward switch
    {
        null => null,
        ReceiveChestReward => sprites.GetChestSprite(cell),
        ReceiveResourceReward { Resource.Type: var type } when type == ResourceType.EVENT_PAYBACK
            || resources.IsResourceInResourceSet(type, ResourceSetId.TILE_EVENT_TOOLS) => sprites.GetResourceSprite(type),
        var reward => rewardSprites.GetSpriteForReward(reward),
    };
}
