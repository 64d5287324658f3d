namespace Tessary.Client.Core.Frame.ServerLog;

public interface IAttributionDataProvider
{
    /// <summary>The campaign whose link brought the player here, if any.</summary>
    string? GetCampaign();
}
