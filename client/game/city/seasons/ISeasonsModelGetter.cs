/*
 * Reads the known seasons and the current one, which may be null.
 */
namespace Tessary.Client.Game.City.Seasons;

public interface ISeasonsModelGetter
{
    IReadOnlyList<Season> Seasons { get; }

    string? CurrentSeason { get; }
}
