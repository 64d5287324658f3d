namespace Tessary.Client.Game.Logging;

public interface IAttributionDataProvider
{
    /// <summary>The campaign whose link brought the player here, if any.</summary>
    string? GetCampaign();
}
