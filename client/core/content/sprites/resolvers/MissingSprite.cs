namespace Tessary.Client.Core.Content.Sprites.Resolvers;

internal static class MissingSprite
{
    /// <summary>Reports that a sprite is missing, and returns null. Can be used after a <c>??</c>.</summary>
    public static Sprite? Report(string key, string reason)
    {
        ErrorTracking.RecordException(key, reason);
        return null;
    }
}
