/*
 * Tells whether a phase still needs work; the phases compute it from their points or runes.
 */
namespace Tessary.Client.Game.Buildings.Wonders;

public enum PhaseStatus
{
    Progress = 0,
    Complete = 1,
}
