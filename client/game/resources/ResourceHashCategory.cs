namespace Tessary.Client.Game.Resources;

/// <summary>
/// The hash codes of goods. All goods of a group share one hash code, because equal objects need equal hash codes, and a
/// placeholder such as "the boosted good of level 1" can equal any good of its group.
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
