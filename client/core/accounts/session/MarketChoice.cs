using Tessary.Client.Core.Accounts.Model;
using Tessary.Client.Core.Content.Localization;

namespace Tessary.Client.Core.Accounts.Session;

/// <summary>Selects the market where the player logs in. The market also decides the game's language.</summary>
public sealed class MarketChoice(
    IAccountModelDataProvider account, IAccountModelSetter accountSetter, IMarketModelDataProvider markets,
    IMarketModelSetters marketSetters, LoginAttempt attempt, ChangeLanguageCommand changeLanguage)
{
    public void Select(Market market)
    {
        ErrorTracking.Log($"Selected Market {market.Id}");
        attempt.Abandon();
        accountSetter.SetLastMarket(market.Id);
        marketSetters.SetSelectedMarket(market);
        changeLanguage.Execute(market.Locale);
    }

    /// <summary>
    /// Selects the market that the saved token and password belong to. They must not be sent to any other market.
    /// </summary>
    public void SelectThatOfSession()
    {
        if (account.GetSessionMarket() is not "" and var id && id != markets.GetSelectedMarket().Id)
            Select(Market.GetMarketOrFallback(id));
    }
}
