/*
 * Tells rounds apart by their place in time; Coming is the default value.
 */
namespace Tessary.Client.Game.Spire;

public enum SpireRoundType
{
    Coming,
    Ended,
    Running,
    Last,
}
