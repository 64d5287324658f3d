namespace Tessary.Client.Game.Resources;

/// <summary>Resources in the same known category have the same hash code.</summary>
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
