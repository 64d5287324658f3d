namespace Tessary.World.Features;

partial class City
{
    /// <summary>The videos that were watched, by the id of the <see cref="VideoOffer"/>.</summary>
    public Dictionary<string, VideosWatched> Videos { get; set; } = [];

    public BuildersBonus? BuildersBonus { get; set; }
}

/// <param name="Day">The day on which the videos were watched, in days since 1970.</param>
/// <param name="Count">How many videos the player has started on that day.</param>
/// <param name="Begun">The id of a started video for which the player has not got the reward yet.</param>
internal sealed record VideosWatched(long Day, int Count, string? Begun = null);

/// <summary>
/// The resource of which the city produces more, and until when, in Unix seconds. See <see cref="BuildersHelp"/>.
/// </summary>
internal sealed record BuildersBonus(string Resource, long Ends);
