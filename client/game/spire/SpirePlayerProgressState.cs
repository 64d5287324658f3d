/*
 * Grades a player's orb contribution by thresholds of one and five.
 */
namespace Tessary.Client.Game.Spire;

public enum SpirePlayerProgressState
{
    ContributedNone,
    ContributedAtLeastOneOrb,
    ContributedAtLeastFiveOrbs,
}
