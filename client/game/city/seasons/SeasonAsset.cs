namespace Tessary.Client.Game.City.Seasons;

public enum LandLook
{
    Usual,
    Autumn,
    Snow,
}

/// <summary>A season of every year. Of the dates only month and day count.</summary>
public sealed record SeasonAsset
{
    public string SeasonName { get; init; } = "";

    public string StartDate { get; init; } = "";

    public string EndDate { get; init; } = "";

    public bool IsEndingNextYear { get; init; }

    /// <summary>What the season makes of the land's colours.</summary>
    public Color Tint { get; init; } = Color.White;

    /// <summary>What it makes of grass and trees.</summary>
    public LandLook Land { get; init; }

    /// <summary>The season's own weather; null for the usual one.</summary>
    public Template? Weather { get; init; }

    /// <inheritdoc cref="Material.Exposure"/>
    public float Exposure { get; init; } = 1;
}
