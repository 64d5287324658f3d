namespace Tessary.Client.Core.Content.Sprites.Resolvers;

internal static class MissingSprite
{
    /// <summary>Records the miss and gives no sprite, to stand after a <c>??</c>.</summary>
    public static Sprite? Report(string key, string reason)
    {
        ErrorTracking.RecordException(key, reason);
        return null;
    }
}
