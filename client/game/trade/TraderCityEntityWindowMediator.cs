using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Game.Buildings.Windows;

namespace Tessary.Client.Game.Trade;

/// <summary>The trader's window. After a trade, closing the window reloads the player's resources from the server.</summary>
public sealed class TraderCityEntityWindowMediator : BaseCityEntityWindowMediator
{
    private static readonly BaseBackendRequestSettings ReloadSettings =
        new(numberOfSilentRetries: 0, shouldShowLoadingBlocker: true, shouldShowRetryPopup: true);

    [Inject] private readonly IQuorMessenger messageBus = null!;

    private bool needsToReloadResources;

    public override void Close()
    {
        base.Close();
        if (!needsToReloadResources)
            return;
        needsToReloadResources = false;
        messageBus.SendBackendMessage(ReloadSettings, new RequestCityResourcesServiceGetResources());
    }

    [Inject]
    private void Listen(TradeOfferAcceptedSignal accepted) => Subscribe(accepted, () => needsToReloadResources = true);
}
