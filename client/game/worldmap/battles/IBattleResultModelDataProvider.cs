namespace Tessary.Client.Game.WorldMap.Battles;

public interface IBattleResultModelDataProvider
{
    IBattleResult? GetBattleResult();
}
