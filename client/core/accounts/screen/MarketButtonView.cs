/*
 * Shows one market as a toggle and keeps it in step with the selection in both directions. A
 * player's click runs SelectedMarketCommand, and PlayerMarketSelectedSignal sets the toggle to
 * match the new market. Init uses the services that Initialize stores, so injection must come
 * first.
 */
using Tessary.Client.Core.Content.Sprites;

namespace Tessary.Client.Core.Accounts.Screen;

/// <summary>An entry in the list of markets. The entry of the selected market is switched on.</summary>
public sealed class MarketButtonView : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Text buttonLabel = null!, nativeName = null!;
    [Wired] private readonly Image buttonImage = null!;
    [Wired] private readonly Toggle toggle = null!;

    private IMarketModelDataProvider markets = null!;
    private IMarketSpriteResolver sprites = null!;
    private SelectedMarketCommand selectMarket = null!;

    public Market? Market { get; private set; }

    public void Init(Market market, ToggleGroup group)
    {
        Market = market;
        Node.Name = market.Name;
        buttonLabel.Text = market.Name;
        nativeName.Text = market.GetLocalizeMarketName();
        buttonImage.Sprite = sprites.GetSpriteForMarket(market);
        toggle.Group = group;
        // Set before the handler is attached, so showing the current selection does not count as a
        // choice.
        toggle.IsOn = market == markets.GetSelectedMarket();
        toggle.ValueChanged += isOn =>
        {
            // Ignores being switched off, which happens when another entry of the group is chosen.
            // The comparison keeps a toggle that merely follows the selection from selecting the
            // same market again.
            if (isOn && market != markets.GetSelectedMarket())
                selectMarket.Execute(market);
        };
    }

    [Inject]
    private void Initialize(
        IMarketModelDataProvider marketModel,
        IMarketSpriteResolver resolver,
        SelectedMarketCommand select,
        PlayerMarketSelectedSignal selected)
    {
        markets = marketModel;
        sprites = resolver;
        selectMarket = select;
        Subscribe(selected, market => toggle.IsOn = market == Market);
    }
}
