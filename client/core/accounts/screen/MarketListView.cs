namespace Tessary.Client.Core.Accounts.Screen;

/// <summary>Lists the markets that players can choose. The selected market is always included.</summary>
public sealed class MarketListView : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Template marketButtonTemplate = null!;
    [Wired] private readonly ToggleGroup group = null!;

    [Inject] private readonly IMarketModelDataProvider markets = null!;

    protected override void OnStart()
    {
        foreach (var market in Market.GetOfferedMarkets().Union([markets.GetSelectedMarket()]))
            Container.Instantiate<MarketButtonView>(marketButtonTemplate, Node).Init(market, group);
    }
}
