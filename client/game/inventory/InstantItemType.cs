namespace Tessary.Client.Game.Inventory;

public enum InstantItemType
{
    EXPANSION,
    KNOWLEDGE_POINTS,
    RESOURCE,
    TIME_REDUCTION,
    RESTORATION,
    EVOLVE,
    UNITS,
    UNIT_HEALING,
}
