/*
 * Kinds of map point; SpireMapPointsMediator builds a gate for everything except Encounter.
 */
namespace Tessary.Client.Game.Spire.Map;

public enum SpireMapPointType
{
    Encounter,
    Gate,
    None,
}
