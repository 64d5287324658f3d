namespace Tessary.Client.Core.Accounts.Screen;

/// <summary>
/// Shows in which country the player last played, unless this country is selected. Each country has accounts of its own.
/// </summary>
public sealed class LastCountryHint : SceneObjectWithSignalSubscriber, ILocalizedComponent
{
    [Wired] private readonly Text text = null!;

    [Inject] private readonly IAccountModelDataProvider account = null!;
    [Inject] private readonly IMarketModelDataProvider markets = null!;

    public void UpdateComponent()
    {
        var last = account.GetSessionMarket();
        text.Text = last == "" || last == markets.GetSelectedMarket().Id
            ? ""
            : this._("You last played in: %s", Market.GetMarketOrFallback(last).Name);
    }

    protected override void OnStart() => UpdateComponent();

    [Inject]
    private void Initialize(PlayerMarketSelectedSignal selected) => Subscribe(selected, _ => UpdateComponent());
}
