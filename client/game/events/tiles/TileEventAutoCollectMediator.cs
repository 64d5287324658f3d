/*
 * Matches each removed cell to its view by position in the list and sends the reward's icon from
 * that view to a target on the screen. ShowRemovedRewardBlimps checks the list, selects the cells
 * whose rewards are shown and finds picture and target; Fly looks up the view and starts the
 * flight. The removed cells must therefore be in the same order as the first children of
 * tileContainer.
 */
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Events.Theater;
using Tessary.Client.Game.Hud.FlyingIcons;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Events.Tiles;

/// <summary>Lets the icons of automatically collected rewards fly away from the cells that leave the board.</summary>
public sealed class TileEventAutoCollectMediator : Component
{
    [Wired] private readonly Template blimpTemplate = null!;
    [Wired] private readonly Node tileContainer = null!;

    [Inject] private readonly ITileEventDataProvider tiles = null!;
    [Inject] private readonly IResourceSpriteResolver resourceSprites = null!;
    [Inject] private readonly IChestsDataProvider chests = null!;
    [Inject] private readonly ITheaterEventChestImagesProvider chestImages = null!;
    [Inject] private readonly UIFlyingBlimpCommand flyIcon = null!;
    [Inject] private readonly ICurrencyEventDataProvider currencyEvent = null!;

    /// <summary>
    /// Lets the icons of the collected rewards fly away. Must be called before the views of the removed cells are destroyed.
    /// </summary>
    public void ShowRemovedRewardBlimps(IReadOnlyList<ITileEventCell> removedCells)
    {
        // Only whole columns can leave the board: with height 5, 10 cells pass and 12 are
        // reported. Height 0 is tested first, because the remainder would otherwise throw.
        if (tiles.GetColumnHeight() is var height && (height == 0 || removedCells.Count % height != 0))
        {
            ErrorTracking.RecordException(
                "InvalidCellCountRemoved", $"removed cell count '{removedCells.Count}' is not multiple of cell in column count");
            return;
        }

        if (currencyEvent.GetActiveEvent() is not { SubType: var subType })
            return;
        // Null if the event has no mapping. Resource rewards are then skipped without an error,
        // while chests still fly, as their target is fixed.
        var targets = TileEventToolConstants.ResourceToFlyingTargetMapping.GetValueOrDefault(subType);
        foreach (var (index, cell) in removedCells.Index())
        {
            // Rewards under cells that were not cleared get no icon.
            if (cell.State != TileEventCellState.CLEAR)
                continue;
            if (cell.Reward is ReceiveResourceReward { Resource.Type: var type }
                && targets?.TryGetValue(type, out var target) == true)
                Fly(index, resourceSprites.GetSpriteForResource(type), target);
            else if (cell.Reward is ReceiveChestReward { ChestId: var chestId })
                Fly(index, chestImages.GetChestImage(chests.GetChest(chestId)), FlyingBlimpTargetEnum.TileEventCenter);
        }
    }

    private void Fly(int index, Sprite? sprite, FlyingBlimpTargetEnum target)
    {
        var cell = tileContainer.Children.ElementAtOrDefault(index);
        if (sprite is not null && cell is not null)
        {
            flyIcon.Execute(new UIFlyingBlimpParameter(blimpTemplate, cell) { IconSprite = sprite, Target = target });
            return;
        }

        // Reached if the picture is missing or the index is beyond the last view. The remaining
        // cells are still handled.
        ErrorTracking.RecordException(
            "TileEventAutoCollectFlyingBlimpInvalidData",
            $"Cannot send flying blimp with data sprite '{sprite}' cellTransform '{cell}'");
    }
}
