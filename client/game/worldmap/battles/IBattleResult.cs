namespace Tessary.Client.Game.WorldMap.Battles;

public interface IBattleResult
{
    bool IsWinner { get; }
}
