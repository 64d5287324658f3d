namespace Tessary.Client.Game.Events;

/// <summary>The entry to a paid track, such as a pass.</summary>
public sealed record FeatureToken(FeatureToken.FeatureTokenType TokenType, string TranslatedText)
{
    public enum FeatureTokenType
    {
        Unknown,
        RoyalPass,
        SeasonPass,
    }

    /// <summary>An unknown name is reported and makes an unknown token.</summary>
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
