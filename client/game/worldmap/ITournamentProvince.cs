/*
 * Extends a good province with tournament data, so that the same visit command accepts it.
 */
namespace Tessary.Client.Game.WorldMap;

public interface ITournamentProvince : IGoodProvince
{
    int Number { get; }
    bool IsFinishedAtMaxLevel { get; }

    /// <summary>Until it opens.</summary>
    RemainingTime RemainingTime { get; }
}
