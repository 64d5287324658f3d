using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Core.Content.StaticData.Components;

public interface IComponentBasedStaticDataManifestFactory
{
    bool IsComponentBased(ManifestVO manifestVO);

    /// <summary>One manifest with one controller for each file of the record.</summary>
    List<StaticDataDiffManifest> CreateManifests(IMarketConnectionInfo marketConnectionInfo, ManifestVO manifestVO);
}
