namespace Tessary.World.Features;

/// <summary>A reward that players get for watching a video.</summary>
/// <param name="Limit">How many videos a player can watch a day.</param>
/// <param name="Rewards">The rewards. Empty if they are not known before the video.</param>
internal sealed record VideoOffer(string Id, int Limit, params Reward[] Rewards)
{
    public const string Research = "research_kp", Incident = "city_incident", Healing = "vitality_surge",
        Builders = "builders_bonus";

    public static readonly VideoOffer[] All =
    [
        new(Research, 3, Reward.Of(Resources.Knowledge, 3)), new(Incident, 5) { IsEndless = true },
        new(Healing, 4, Reward.Item(InstantItem.VideoRemedy)), new(Builders, 4),
    ];

    /// <summary>Whether players can watch any number of videos a day. If so, <see cref="Limit"/> has no effect.</summary>
    public bool IsEndless { get; init; }

    public static VideoOffer Get(string? id) => Array.Find(All, offer => offer.Id == id)
        ?? throw new RefusalException("Unknown video", "There are no videos for that.");
}
