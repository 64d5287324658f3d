namespace Tessary.Client.Game.Buildings.Wonders;

public interface IAwPushingLimitationDataProvider
{
    /// <summary>At most what the player being helped may still receive today.</summary>
    int CapKpAmountByCredits(int kpAmount);
}
