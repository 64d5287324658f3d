namespace Tessary.World.Features;

partial class City
{
    /// <summary>The videos that were watched, by the id of the <see cref="VideoOffer"/>.</summary>
    public Dictionary<string, VideosWatched> Videos { get; set; } = [];

    public BuildersBonus? BuildersBonus { get; set; }
}

/// <param name="Day">The day on which they were watched, counted from the first of 1970.</param>
/// <param name="Count">How many were begun on that day, whether or not they were watched to the end.</param>
/// <param name="Begun">The id of the video that has begun, until it brings its reward.</param>
internal sealed record VideosWatched(long Day, int Count, string? Begun = null);

/// <summary>What the builders help with, and until when.</summary>
internal sealed record BuildersBonus(string Resource, long Ends);
