namespace Tessary.Client.Game.City.Seasons;

public enum LandLook
{
    Usual,
    Autumn,
    Snow,
}

/// <summary>A season that comes every year. Only the month and day of its dates count.</summary>
public sealed record SeasonAsset
{
    public string SeasonName { get; init; } = "";

    public string StartDate { get; init; } = "";

    public string EndDate { get; init; } = "";

    public bool IsEndingNextYear { get; init; }

    /// <summary>The land's colours are multiplied by this one.</summary>
    public Color Tint { get; init; } = Color.White;

    /// <summary>The tint while the player places something, which must stand out from the ground; null for no change.</summary>
    public Color? TintWhilePlacing { get; init; }

    /// <summary>How grass and trees look.</summary>
    public LandLook Land { get; init; }

    /// <summary>
    /// A folder within <c>sprites</c>. Its pictures, such as the snow on a roof, are drawn over the pictures with the same path.
    /// Null for none.
    /// </summary>
    public string? Covers { get; init; }

    /// <summary>
    /// Landscape pictures whose grass and trees get the colours of <see cref="Land"/>. Each entry is a folder within
    /// <c>sprites</c>, or the beginning of a path.
    /// </summary>
    public List<string> Scenes { get; init; } = [];

    /// <summary>What grows in place of a kind of plant.</summary>
    public Dictionary<string, string> Plants { get; init; } = [];

    /// <summary>What shows on working buildings in place of an effect, such as birds in place of butterflies.</summary>
    public Dictionary<string, string> Effects { get; init; } = [];

    /// <summary>
    /// Things that lie on the player's plots of land, such as tracks in the snow. The plot's position decides which one.
    /// </summary>
    public List<string> OnLawns { get; init; } = [];

    /// <summary>The season's own weather; null for the usual one.</summary>
    public Template? Weather { get; init; }

    /// <inheritdoc cref="Material.Exposure"/>
    public float Exposure { get; init; } = 1;
}
