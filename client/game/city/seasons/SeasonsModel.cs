/*
 * Carries the season dates and the current season's name from their setters to their readers.
 */
namespace Tessary.Client.Game.City.Seasons;

public sealed class SeasonsModel : ISeasonsModelGetter, ISeasonsModelSetter
{
    public IReadOnlyList<Season> Seasons { get; set; } = [];

    public string? CurrentSeason { get; set; }
}
