using Tessary.Client.Core.Frame.Settings;

namespace Tessary.Client.Game.Events.Journeys;

/// <summary>Settings for a landscape in which an avatar travels past chests.</summary>
public sealed class ScrollingBackgroundChestPositionsAsset
{
    /// <summary>
    /// For each step of the journey, a string with the rows of the three chests, such as "021". Row 0 is at the top.
    /// </summary>
    public List<string> Positions { get; set; } = [];

    /// <summary>The rows of the three chests at this step; null if there is no entry for the step.</summary>
    public int[]? GetPositionData(int step) =>
        step >= 0 && step < Positions.Count ? [.. Positions[step].Select(row => row - '0')] : null;
}

public static class ScrollingBackgroundSettings
{
    public static ScrollingBackgroundChestPositionsAsset? GetScrollingBackgroundChestPositions(this ISettings settings) =>
        settings.Load<ScrollingBackgroundChestPositionsAsset>("ScrollingBackgroundChestPositions");
}
