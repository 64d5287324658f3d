/*
 * Gives write access alone, so readers depend on the getter interface.
 */
namespace Tessary.Client.Game.Quests.Seasons;

public interface ISeasonsModelSetter
{
    IReadOnlyList<Season> Seasons { set; }

    string? CurrentSeason { set; }
}
