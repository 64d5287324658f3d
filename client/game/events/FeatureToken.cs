namespace Tessary.Client.Game.Events;

/// <summary>A pass that gives the player additional prizes in an event.</summary>
public sealed record FeatureToken(FeatureToken.FeatureTokenType TokenType, string TranslatedText)
{
    public enum FeatureTokenType
    {
        Unknown,
        RoyalPass,
        SeasonPass,
    }

    /// <summary>
    /// Converts the server's name. For an unknown name, reports an error and returns a token of the type <c>Unknown</c>.
    /// </summary>
    public static FeatureToken FromString(string? tokenName)
    {
        switch (tokenName?.ToLowerInvariant())
        {
            case "season_pass":
                return new(FeatureTokenType.SeasonPass, Translation.Of("SEASON_PASS|Season Pass"));
            case "royal_pass":
                return new(FeatureTokenType.RoyalPass, Translation.Of("ROYAL_PASS|Royal Prizes Pass"));
            default:
                ErrorTracking.RecordException("UnknownFeatureToken", $"Cannot handle feature token of subtype ${tokenName}");
                return new(FeatureTokenType.Unknown, "");
        }
    }
}
