/*
 * Grades the player's orb contribution, from which the reward progress window picks its hint.
 */
namespace Tessary.Client.Game.Spire.Progress;

public enum SpirePlayerProgressState
{
    ContributedNone,
    ContributedAtLeastOneOrb,
    ContributedAtLeastFiveOrbs,
}
