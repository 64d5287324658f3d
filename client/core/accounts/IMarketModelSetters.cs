namespace Tessary.Client.Core.Accounts;

public interface IMarketModelSetters
{
    void SetSelectedMarket(Market market);
}
