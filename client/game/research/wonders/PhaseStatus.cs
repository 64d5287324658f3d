/*
 * Tells progress from completion; an unset value means Progress.
 */
namespace Tessary.Client.Game.Research.Wonders;

public enum PhaseStatus
{
    Progress = 0,
    Complete = 1,
}
