using Tessary.Client.Core.Accounts.Model;
using Tessary.Client.Core.Content.Localization;

namespace Tessary.Client.Core.Accounts.Session;

/// <summary>Decides at which market the player logs in, and so which language the game speaks.</summary>
public sealed class MarketChoice(
    IAccountModelDataProvider account, IAccountModelSetter accountSetter, IMarketModelDataProvider markets,
    IMarketModelSetters marketSetters, LoginAttempt attempt, ChangeLanguageCommand changeLanguage)
{
    public void Select(Market market)
    {
        ErrorTracking.Log($"Selected Market {market.Id}");
        attempt.Abandon();
        marketSetters.SetSelectedMarket(market);
        changeLanguage.Execute(market.Locale);
        accountSetter.SetLastMarket(market.Id);
    }

    /// <summary>
    /// Selects the market to which the saved token and password belong. Another one, which the player may have selected since,
    /// must not receive them.
    /// </summary>
    public void SelectThatOfSession()
    {
        if (account.GetSessionMarket() is not "" and var id && id != markets.GetSelectedMarket().Id)
            Select(Market.GetMarketOrFallback(id));
    }
}
