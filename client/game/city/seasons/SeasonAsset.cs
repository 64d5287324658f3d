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

    /// <summary>A colour by which all colours of the land are multiplied.</summary>
    public Color Tint { get; init; } = Color.White;

    /// <summary>The tint while the player builds, moves or sells something. Null means white.</summary>
    public Color? TintWhilePlacing { get; init; }

    /// <summary>How grass and trees look.</summary>
    public LandLook Land { get; init; }

    /// <summary>
    /// A folder, such as <c>snow</c>. Its picture <c>snow/city/house</c> is drawn over the picture <c>city/house</c>.
    /// </summary>
    public string? Covers { get; init; }

    /// <summary>Pictures get this season's colours if their path within <c>sprites</c> starts with one of these.</summary>
    public List<string> Scenes { get; init; } = [];

    /// <summary>
    /// Plants that are replaced in this season. The keys are the usual plants, and the values are their replacements.
    /// </summary>
    public Dictionary<string, string> Plants { get; init; } = [];

    /// <summary>Maps the usual effects on working buildings to this season's effects, for example butterflies to birds.</summary>
    public Dictionary<string, string> Effects { get; init; } = [];

    /// <summary>
    /// Pictures of things that lie on the player's land, such as tracks in the snow. Each plot shows one of them.
    /// </summary>
    public List<string> OnLawns { get; init; } = [];

    /// <summary>The template for the season's weather. Null for the usual weather.</summary>
    public Template? Weather { get; init; }

    /// <inheritdoc cref="Material.Exposure"/>
    public float Exposure { get; init; } = 1;
}
