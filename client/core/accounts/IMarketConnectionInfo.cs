namespace Tessary.Client.Core.Accounts;

public interface IMarketConnectionInfo : IServer
{
    Market Market { get; }

    string BackendVersion { get; }

    bool ShouldForceUpdate { get; }
}
