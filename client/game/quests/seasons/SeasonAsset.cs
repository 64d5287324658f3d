namespace Tessary.Client.Game.Quests.Seasons;

/// <summary>A season of every year. Of the dates only month and day count.</summary>
public sealed record SeasonAsset
{
    public string SeasonName { get; init; } = "";

    public string StartDate { get; init; } = "";

    public string EndDate { get; init; } = "";

    public bool IsEndingNextYear { get; init; }

    /// <summary>What the season makes of the land's colours.</summary>
    public Color Tint { get; init; } = Color.White;

    /// <inheritdoc cref="Material.Desaturate"/>
    public float Desaturate { get; init; }

    /// <inheritdoc cref="Material.GreyTone"/>
    public Color GreyTone { get; init; } = Color.White;

    /// <inheritdoc cref="Material.Exposure"/>
    public float Exposure { get; init; } = 1;
}
