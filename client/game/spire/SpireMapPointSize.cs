/*
 * Ranks point sizes in ascending order; SpireSpriteResolver subtracts from the numeric values.
 */
namespace Tessary.Client.Game.Spire;

public enum SpireMapPointSize
{
    None,
    Small,
    Medium,
    Boss,
}
