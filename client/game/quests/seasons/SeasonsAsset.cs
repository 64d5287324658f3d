/*
 * Holds the seasons, an empty list unless one is given.
 */
namespace Tessary.Client.Game.Quests.Seasons;

public sealed record SeasonsAsset
{
    public List<SeasonAsset> Seasons { get; init; } = [];
}
