namespace Tessary.Client.Game.Resources;

/// <summary>
/// The hash codes of goods. Goods of the same group share a hash code, because a type such as "the boosted good of level 1" can
/// be equal to any of them.
/// </summary>
public enum ResourceHashCategory
{
    UNKNOWN,
    GOODS_LVL_1,
    GOODS_LVL_2,
    GOODS_LVL_3,
    RELICS_LVL_1,
    RELICS_LVL_2,
    RELICS_LVL_3,
    SENTIENT_LVL_1,
    SENTIENT_LVL_2,
    SENTIENT_LVL_3,
    ASCENDED_LVL_1,
    ASCENDED_LVL_2,
    ASCENDED_LVL_3,
}
