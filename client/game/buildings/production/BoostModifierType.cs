namespace Tessary.Client.Game.Buildings.Production;

public enum BoostModifierType
{
    VALUE,
    FACTOR,
}
