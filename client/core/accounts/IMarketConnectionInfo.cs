using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Core.Accounts;

public interface IMarketConnectionInfo : IServer, IStaticDataManifest
{
    string BackendVersion { get; }

    bool ShouldForceUpdate { get; }
}
