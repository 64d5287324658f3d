using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Core.Accounts;

public interface IMarketConnectionInfo : IServer, IStaticDataManifest
{
    string BackendVersion { get; }

    bool ShouldForceUpdate { get; }
}

/// <summary>A login server's answer to the version check. The answer also lists the server's static data files.</summary>
public sealed class MarketConnectionInfo : AbstractStaticDataManifest, IMarketConnectionInfo
{
    private readonly MobileVersionResponseVO version;

    private MarketConnectionInfo(Market market, MobileVersionResponseVO version) => (Market, this.version) = (market, version);

    public override Market Market { get; }

    public string BackendVersion => version.backendVersion ?? "";

    public bool ShouldForceUpdate => version.forceUpdate;

    public string Url => Market.Url;

    public Locale Locale => Market.Locale;

    public static MarketConnectionInfo FromVo(Market market, MobileVersionResponseVO version) => new(market, version);

    public override string? GetHashFor(StaticDataConfiguration configuration) =>
        version.staticFiles?.GetValueOrDefault(configuration.GetBaseFileName());

    public override string GetCdnUrl() => version.cdnUrl ?? "";

    public override string GetNamespace() => "";
}
