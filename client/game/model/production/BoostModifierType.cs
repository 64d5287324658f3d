/*
 * Tells whether a boost's number is a VALUE or a FACTOR; VALUE is the default, 0.
 */
namespace Tessary.Client.Game.Model.Production;

public enum BoostModifierType
{
    VALUE,
    FACTOR,
}
