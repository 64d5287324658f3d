namespace Tessary.Client.Game.Research.Tree;

/// <summary>Where things lie in the tree, in units of its canvas. A column's own origin is the middle of its left edge.</summary>
public static class TechTreeHelper
{
    public const float GROUP_DISTANCE = 749, GROUP_OFFSET = 300, TECHNOLOGY_WIDTH = 414, TECHNOLOGY_HEIGHT = 154;

    private const float TECHNOLOGY_GAP = 25, GROUP_HEIGHT_OFFSET = 100, CONNECTION_INSET = 5;

    public static float GetTechnologyGroupHeight(int technologies) =>
        technologies * TECHNOLOGY_HEIGHT + (technologies - 1) * TECHNOLOGY_GAP - GROUP_HEIGHT_OFFSET;

    public static float GetTechnologyGroupPositionX(int group) => group * GROUP_DISTANCE + GROUP_OFFSET;

    /// <summary>The lower edge of the technology that is so many places from the top.</summary>
    public static float GetTechnologyPositionY(int index, int technologies, float groupHeight) =>
        (technologies - 1 - index) * (TECHNOLOGY_HEIGHT + TECHNOLOGY_GAP) - groupHeight / 2;

    public static float GetTechnologyConnectionStartPositionY(int index, int technologies) =>
        GetTechnologyPositionY(index, technologies, GetTechnologyGroupHeight(technologies)) + TECHNOLOGY_HEIGHT / 2;

    /// <summary>Where lines to later technologies leave.</summary>
    public static Vector2 GetTechnologyConnectionStartPosition(int index, int group, int technologies) => new(
        GetTechnologyGroupPositionX(group) + TECHNOLOGY_WIDTH - CONNECTION_INSET,
        GetTechnologyConnectionStartPositionY(index, technologies));

    /// <summary>Where lines from earlier technologies arrive.</summary>
    public static Vector2 GetTechnologyConnectionEndPosition(int index, int group, int technologies) => new(
        GetTechnologyGroupPositionX(group) + CONNECTION_INSET, GetTechnologyConnectionStartPositionY(index, technologies));

    public static IReadOnlyList<int> DetermineVisibleTechnologyGroups(float center, float visibleWidth, int groups)
    {
        var first = DetermineFirstVisibleTechnologyGroup(Math.Max(center - visibleWidth / 2, 0));
        var last = Math.Min(groups - 1, DetermineFirstVisibleTechnologyGroup(center + visibleWidth / 2));
        return last < first ? [] : [.. Enumerable.Range(first, last - first + 1)];
    }

    public static int DetermineFirstVisibleTechnologyGroup(float x) => (int)(x / GROUP_DISTANCE);

    /// <summary>Where the chapter begins, and the one before it ends.</summary>
    public static float GetSectionEndPositionX(ITechTreeSection section) =>
        GetTechnologyGroupPositionX(section.FirstGroupInSection.GroupNumber);
}
