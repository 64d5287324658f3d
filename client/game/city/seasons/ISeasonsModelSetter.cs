/*
 * Takes the season list as a whole, and the current season separately.
 */
namespace Tessary.Client.Game.City.Seasons;

public interface ISeasonsModelSetter
{
    IReadOnlyList<Season> Seasons { set; }

    string? CurrentSeason { set; }
}
