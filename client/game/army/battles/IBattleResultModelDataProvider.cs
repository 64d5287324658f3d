namespace Tessary.Client.Game.Army.Battles;

public interface IBattleResultModelDataProvider
{
    /// <summary>None while the present battle has not been answered.</summary>
    ISpireBattleResult? GetBattleResult();
}
