namespace Tessary.Client.Core.Accounts.Screen;

/// <summary>One entry for every market that this build offers.</summary>
public sealed class MarketListView : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Template marketButtonTemplate = null!;
    [Wired] private readonly ToggleGroup group = null!;

    protected override void OnStart()
    {
        foreach (var market in Market.GetAllMarkets())
            Container.Instantiate<MarketButtonView>(marketButtonTemplate, Node).Init(market, group);
    }
}
