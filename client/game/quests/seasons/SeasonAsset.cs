namespace Tessary.Client.Game.Quests.Seasons;

/// <summary>A season of every year. Of the dates only month and day count.</summary>
public sealed record SeasonAsset
{
    public string SeasonName { get; init; } = "";

    public string StartDate { get; init; } = "";

    public string EndDate { get; init; } = "";

    public bool IsEndingNextYear { get; init; }
}
