using Tessary.Client.Core.Phones.Attribution;

namespace Tessary.Client.Core.Frame.ServerLog;

public interface IAttributionDataProvider
{
    /// <summary>The advertising campaign whose link brought the player to the game, if any.</summary>
    string? GetCampaign();
}

/// <summary>Remembers the campaign of the latest registration link until the program ends.</summary>
public sealed class AttributionDataProvider : IAttributionDataProvider
{
    private const string RegistrationLink = "tessary://deeplink.registration";

    private string? registrationCampaignId;

    public AttributionDataProvider(AttributionService service) => service.LinkResolved += OnAttributionLinkResolved;

    public string? GetCampaign()
    {
        var campaign = string.IsNullOrEmpty(registrationCampaignId) ? null : registrationCampaignId;
        ErrorTracking.Log($"AdjustDataProvider: Using refCampaign {campaign}");
        return campaign;
    }

    private void OnAttributionLinkResolved(string link, string? passthrough, bool isDeferred)
    {
        if (link.Equals(RegistrationLink, StringComparison.OrdinalIgnoreCase))
            registrationCampaignId = passthrough;
        ErrorTracking.Log($"AttributionDeepLinkHandler: link {link}, passthrough {passthrough}, deferred {isDeferred}");
    }
}
