/*
 * Distinguishes points with an encounter from gates, for which SpireRequestFactory creates no
 * request.
 */
namespace Tessary.Client.Game.Spire;

public enum SpireMapPointType
{
    Encounter,
    Gate,
    None,
}
