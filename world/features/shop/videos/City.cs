namespace Tessary.World.Features;

partial class City
{
    /// <summary>By the feature's id.</summary>
    public Dictionary<string, VideosWatched> Videos { get; set; } = [];

    public BuildersBonus? BuildersBonus { get; set; }
}

/// <param name="Day">On which they were watched, counted from the first of 1970.</param>
/// <param name="Count">Begun on that day, whether or not they were watched to the end.</param>
/// <param name="Begun">The one that has begun and brought nothing yet.</param>
internal sealed record VideosWatched(long Day, int Count, string? Begun = null);

/// <summary>What the builders help with, and until when.</summary>
internal sealed record BuildersBonus(string Resource, long Ends);
