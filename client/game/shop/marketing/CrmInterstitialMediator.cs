/*
 * Puts the downloaded picture into the window at the picture's own size and connects the accept
 * button to the base class, which sends the answer and closes the window.
 */
using Tessary.Client.Engine.Ui.Buttons;

namespace Tessary.Client.Game.Shop.Marketing;

/// <summary>Shows an interstitial that consists of a single picture and a button.</summary>
public sealed class CrmInterstitialMediator : CrmInterstitialMediatorBase
{
    [Wired] private readonly RawImage crmImage = null!;
    [Wired] private readonly ButtonComponent acceptButton = null!;

    protected override void UpdateUIWithData(ICrmInterstitial interstitial)
    {
        // The base call creates Param, which AcceptInterstitial needs on a click.
        base.UpdateUIWithData(interstitial);
        if (interstitial.DownloadedInterstitalImage is { } picture)
        {
            crmImage.Texture = picture;
            crmImage.Node.SizeDelta = new Vector2(picture.Width, picture.Height);
        }

        acceptButton.OverwriteOnClickListener(AcceptInterstitial);
    }
}
