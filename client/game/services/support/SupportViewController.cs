using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Frame.Devices;
using Tessary.Client.Game.Hud.Settings;

namespace Tessary.Client.Game.Services.Support;

/// <summary>Opens the player's own support page.</summary>
public sealed class SupportViewShowCommand : Command;

/// <summary>Asks the server for the address of the player's support page, and opens the page.</summary>
public sealed class SupportViewController(
    IMarketModelDataProvider markets, IDeviceInfoDataProvider device, RequestSupportUrlCommand requestUrl) : SignalSubscriber
{
    public void OpenSupportView() => requestUrl.Execute(device.GetDeviceInfo().MakeModel);

    [Inject]
    private void Listen(SupportUrlReceivedSignal received) => Subscribe(received, OnSupportUrlReceived);

    private void OnSupportUrlReceived(string? url) => WebviewUtil.OpenUrl(new WebviewUrlParam(url)
    {
        FallbackUrl = markets.GetSelectedMarket().SupportUri,
        ShouldUseInline = true,
        ShouldShowCloseButton = true,
    });
}
