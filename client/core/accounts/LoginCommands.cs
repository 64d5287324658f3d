using Tessary.Client.Core.Communication;

namespace Tessary.Client.Core.Accounts;

/// <summary>Asks the market for its version and static data, unless that question is under way.</summary>
public sealed class CheckVersionCommand : Command<Market, IBackendRequestSettings?>
{
    public void Execute(Market market) => Execute(market, null);
}
