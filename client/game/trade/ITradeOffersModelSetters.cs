namespace Tessary.Client.Game.Trade;

[Unbuilt]
public interface ITradeOffersModelSetters
{
    /// <param name="fee">A fraction: 0.15 is 15%.</param>
    void SetBaseTraderFee(float fee);
}
