using Tessary.Client.Core.Api.Records;
using Tessary.Client.Core.Api.Services;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Screens;

namespace Tessary.Client.Game.Events.RoyalPass;

/// <summary>Claims prizes and shows them. What is left to claim comes with the event.</summary>
public sealed class RoyalPassController(OpenDialogCommand openDialog, IRewardVOConverter converter) : QuorController
{
    public void ClaimAllRoyalPassRewards() => MessageBus.SendBackendMessage(new RequestRoyalPassServiceClaimAllRewards());

    public void ClaimNextGrandPrize() => MessageBus.SendBackendMessage(new RequestRoyalPassServiceClaimNextGrandPrize());

    public void ClaimNextRoyalPrize() => MessageBus.SendBackendMessage(new RequestRoyalPassServiceClaimNextRoyalPrize());

    protected override void SubscribeToBus()
    {
        Subscribe<ResponseRoyalPassServiceClaimAllRewards>(response => OnPrizesReceived(response.ResponseData));
        Subscribe<ResponseRoyalPassServiceClaimNextGrandPrize>(response => OnPrizesReceived(response.ResponseData));
        Subscribe<ResponseRoyalPassServiceClaimNextRoyalPrize>(response => OnPrizesReceived(response.ResponseData));
    }

    private void OnPrizesReceived(List<RewardVO> prizes) => openDialog.Execute(
        DialogConstants.EventThemedRewardScreen, new RoyalPassClaimAllRewardScreenInfo(converter.ConvertRewards(prizes)));
}
