/*
 * Gives read access to the seasons; CurrentSeason may be null.
 */
namespace Tessary.Client.Game.Quests.Seasons;

public interface ISeasonsModelGetter
{
    IReadOnlyList<Season> Seasons { get; }

    string? CurrentSeason { get; }
}
