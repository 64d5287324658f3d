/*
 * Holds the seasons read from the settings, an empty list by default.
 */
namespace Tessary.Client.Game.City.Seasons;

public sealed record SeasonsAsset
{
    public List<SeasonAsset> Seasons { get; init; } = [];
}
