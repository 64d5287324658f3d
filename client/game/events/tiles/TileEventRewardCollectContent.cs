/*
 * Fills the dialog for a claimed cell with its rewards and chest picture, and closes it with the
 * accept button.
 */
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Events.Theater;

namespace Tessary.Client.Game.Events.Tiles;

/// <summary>Shows the rewards that the player has collected from a cell.</summary>
public sealed class TileEventRewardCollectContent : AbstractContent<TileEventRewardDialogParams>
{
    [Wired] private readonly RewardsView rewardsView = null!;
    [Wired] private readonly Button acceptButton = null!;
    [Wired] private readonly TheaterEventChestSpriteMediator eventChestSpriteMediator = null!;

    protected override void UpdateUIWithData(TileEventRewardDialogParams data)
    {
        // A missing chest is reported, but the rewards are still shown. The controller passes null
        // if it remembered no chest for the position or finds no configuration for its id.
        if (data.ChestConfig is null)
        {
            ErrorTracking.RecordException(
                "TileEventChestOpenedWithoutChestConfig",
                "Reward dialog shown without a proper chestConfig. Possibly backend sent wrong reward data "
                + string.Concat(data.Rewards.Select(reward => $"{reward.Type};")));
        }

        rewardsView.SetRewards(data.Rewards);
        eventChestSpriteMediator.UpdateChestSprite(data.ChestConfig);
        acceptButton.RemoveAllListeners();
        acceptButton.Clicked += Close;
    }
}
