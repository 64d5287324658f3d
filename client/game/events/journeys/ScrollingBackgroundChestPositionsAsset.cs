using Tessary.Client.Core.Frame.Settings;

namespace Tessary.Client.Game.Events.Journeys;

/// <summary>A settings record: in which rows the chests stand, for each step that the avatar may have reached.</summary>
public sealed class ScrollingBackgroundChestPositionsAsset
{
    /// <summary>
    /// Three digits for each step: the rows, from 0 at the top to 2, of the chests that take the avatar one, two and three steps
    /// on.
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
