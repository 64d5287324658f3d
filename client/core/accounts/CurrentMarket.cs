namespace Tessary.Client.Core.Accounts;

/// <summary>The market that the player is logged into.</summary>
public sealed class CurrentMarket(IMarketConnectionInfo marketConnectionInfo)
{
    public IMarketConnectionInfo MarketConnectionInfo => marketConnectionInfo;
}
