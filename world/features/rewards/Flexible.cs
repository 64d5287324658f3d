namespace Tessary.World.Features;

/// <summary>
/// A reward that depends on the player's chapter. The last reward in the list is also used for all later chapters.
/// </summary>
internal sealed record Flexible(string Id, params Reward[] ByChapter)
{
    public Reward In(int chapter) => ByChapter[Math.Clamp(chapter - 1, 0, ByChapter.Length - 1)];
}
