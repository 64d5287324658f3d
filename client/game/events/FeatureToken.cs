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
}
