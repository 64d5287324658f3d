namespace Tessary.Client.Game.Buildings.Wonders;

public interface ISpendKpOnAwHandler
{
    /// <summary>Asks the player first if some of the points would be lost.</summary>
    void SpendKpOnAncientWonder(int kpAmount, int missingResearchKp, bool isOwnEntity, Action? onSpend);
}
