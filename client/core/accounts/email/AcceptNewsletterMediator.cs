namespace Tessary.Client.Core.Accounts.Email;

/// <summary>The newsletter's toggle, which its text flips too, and the link to the privacy policy.</summary>
public sealed class AcceptNewsletterMediator : Component
{
    [Wired] private readonly Toggle newsletterToggle = null!;

    [Inject] private readonly IMarketModelDataProvider markets = null!;

    public bool GetIsNewsletterSubscriptionAccepted() => newsletterToggle.IsOn;

    [Callable]
    private void OnPrivacyPolicyClick() => Stage.Get<HostDevice>().OpenAddress(markets.GetSelectedMarket().PrivacyPolicyUri);
}
