using Tessary.Api.Records;
using Tessary.Client.Core.Accounts;

namespace Tessary.Client.Core.Content.StaticData;

/// <summary>Lists files of a single game server. They contain either changes to the common tables or a seasonal event.</summary>
public sealed class StaticDataDiffManifest(IMarketConnectionInfo marketInfo, ManifestVO? manifestVO) : AbstractStaticDataManifest
{
    public override Market Market => marketInfo.Market;

    public override string? GetHashFor(StaticDataConfiguration configuration) =>
        manifestVO?.manifest?.GetValueOrDefault(configuration.GetBaseFileName());

    public override string GetCdnUrl() => marketInfo.GetCdnUrl();

    public override string? GetNamespace() => manifestVO?.nestedPath;
}
