using Tessary.Client.Core.Content.Sprites;

namespace Tessary.Client.Core.Accounts.Screen;

/// <summary>Shows the flag and name of the selected country, on the button that opens the list of countries.</summary>
public sealed class SelectedMarketFlag : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Text label = null!;
    [Wired] private readonly Image flag = null!;

    [Inject]
    private void Initialize(IMarketModelDataProvider markets, IMarketSpriteResolver sprites, PlayerMarketSelectedSignal selected)
    {
        Subscribe(selected, Show);
        Show(markets.GetSelectedMarket());

        void Show(Market market)
        {
            label.Text = market.Name;
            flag.Sprite = sprites.GetSpriteForMarket(market);
        }
    }
}
