using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Events.Theater;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Events.Tiles;

/// <summary>The pictures of the board, in the look of the event.</summary>
public interface ITileEventSpriteResolver
{
    Sprite? GetTileSprite(ITileEventCell cell);

    /// <summary>Null unless the cell holds a chest.</summary>
    Sprite? GetChestSprite(ITileEventCell cell);

    Sprite? GetResourceSprite(ResourceType type);

    /// <summary>What lies below the tiles; it repeats itself.</summary>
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

/// <summary>What a cell shows.</summary>
/// <param name="TileSprite">None once it is cleared.</param>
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
