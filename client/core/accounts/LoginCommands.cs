using Tessary.Client.Core.Communication;

namespace Tessary.Client.Core.Accounts;

/// <summary>Asks the market for its version and static data, unless that question is under way.</summary>
public sealed class CheckVersionCommand : Command<Market, IBackendRequestSettings?>
{
    public void Execute(Market market) => Execute(market, null);
}

/// <summary>Leaves the world and logs into it again.</summary>
public sealed class RelogCommand : Command;

/// <summary>Logs out for good: the next start asks for a login.</summary>
public sealed class ManualLogoutCommand : Command;
