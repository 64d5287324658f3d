using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Content.Localization;

namespace Tessary.Client.Core.Frame.Setup;

/// <summary>Selects the player's last market, or the default one, and switches the game to the market's language.</summary>
public sealed class SetupDefaultMarketAndLocalization(
    IAccountModelDataProvider accountModel, IMarketModelSetters marketModelSetters, ChangeLanguageCommand changeLanguage)
    : IStartupSetup
{
    public void Setup()
    {
        var market = Market.GetMarketOrFallback(accountModel.GetLastMarket());
        marketModelSetters.SetSelectedMarket(market);
        changeLanguage.Execute(market.Locale);
    }
}
