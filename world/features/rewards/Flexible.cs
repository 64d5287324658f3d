namespace Tessary.World.Features;

/// <summary>One reward for each chapter; the last also serves all that follow.</summary>
internal sealed record Flexible(string Id, params Reward[] ByChapter)
{
    public Reward In(int chapter) => ByChapter[Math.Clamp(chapter - 1, 0, ByChapter.Length - 1)];
}
