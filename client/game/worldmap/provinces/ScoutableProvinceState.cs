namespace Tessary.Client.Game.WorldMap.Provinces;

public enum ScoutableProvinceState
{
    UNLOCKED,
    LOCKED_COMPLETE_BORDERING_PROVINCES,
    LOCKED_COMPLETE_MORE_QUESTS,
}
