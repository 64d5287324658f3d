/*
 * Sends the player's choice from a kit to the server and opens the reward screen when the reply
 * arrives. `OpenSelectionKit` itself opens no dialog; the rewards on the screen are converted from
 * the reply, not from the local kit config.
 */
using Tessary.Api.Services;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Rewards.Conversion;
using Tessary.Client.Game.Rewards.Screens;

namespace Tessary.Client.Game.Rewards.Kits;

public sealed class RewardSelectionKitController(IRewardVOConverter converter, OpenDialogCommand openDialog) : QuorController
{
    public void OpenSelectionKit(int inventoryId, int option) =>
        MessageBus.SendBackendMessage(new RequestRewardSelectionKitServiceChooseOne(inventoryId, option));

    protected override void SubscribeToBus() => Subscribe<ResponseRewardSelectionKitServiceChooseOne>(reply => openDialog.Execute(
        DialogConstants.RewardScreen, new RewardSelectionKitRewardScreenInfo(converter.ConvertRewards(reply.ResponseData))));
}
