namespace Tessary.Client.Game.Research.Tree;

/// <summary>
/// Calculates positions in the tech tree. Each group is a column. The tree's origin is the middle of its left edge.
/// </summary>
public static class TechTreeHelper
{
    public const float GroupDistance = 749, GroupOffset = 300, TechnologyWidth = 414, TechnologyHeight = 154;

    private const float TechnologyGap = 25, GroupHeightOffset = 100, ConnectionInset = 5;

    public static float GetTechnologyGroupHeight(int technologies) =>
        technologies * TechnologyHeight + (technologies - 1) * TechnologyGap - GroupHeightOffset;

    public static float GetTechnologyGroupPositionX(int group) => group * GroupDistance + GroupOffset;

    /// <summary>The Y coordinate of a technology's lower edge. The technology with index 0 is at the top of its column.</summary>
    public static float GetTechnologyPositionY(int index, int technologies, float groupHeight) =>
        (technologies - 1 - index) * (TechnologyHeight + TechnologyGap) - groupHeight / 2;

    public static float GetTechnologyConnectionStartPositionY(int index, int technologies) =>
        GetTechnologyPositionY(index, technologies, GetTechnologyGroupHeight(technologies)) + TechnologyHeight / 2;

    /// <summary>The point at a technology's right edge where the lines to the next column begin.</summary>
    public static Vector2 GetTechnologyConnectionStartPosition(int index, int group, int technologies) => new(
        GetTechnologyGroupPositionX(group) + TechnologyWidth - ConnectionInset,
        GetTechnologyConnectionStartPositionY(index, technologies));

    /// <summary>The point at a technology's left edge where the lines from the previous column end.</summary>
    public static Vector2 GetTechnologyConnectionEndPosition(int index, int group, int technologies) => new(
        GetTechnologyGroupPositionX(group) + ConnectionInset, GetTechnologyConnectionStartPositionY(index, technologies));

    public static IReadOnlyList<int> DetermineVisibleTechnologyGroups(float center, float visibleWidth, int groups)
    {
        var first = DetermineFirstVisibleTechnologyGroup(Math.Max(center - visibleWidth / 2, 0));
        var last = Math.Min(groups - 1, DetermineFirstVisibleTechnologyGroup(center + visibleWidth / 2));
        return last < first ? [] : [.. Enumerable.Range(first, last - first + 1)];
    }

    public static int DetermineFirstVisibleTechnologyGroup(float x) => (int)(x / GroupDistance);

    /// <summary>Despite the name, returns the X coordinate where the section begins.</summary>
    public static float GetSectionEndPositionX(ITechTreeSection section) =>
        GetTechnologyGroupPositionX(section.FirstGroupInSection.GroupNumber);
}
