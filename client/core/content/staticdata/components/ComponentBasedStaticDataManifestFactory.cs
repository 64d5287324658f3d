using Tessary.Api.Records;
using Tessary.Client.Core.Accounts;

namespace Tessary.Client.Core.Content.StaticData.Components;

/// <summary>A table with a separate file for each record. Classes with this interface are found automatically.</summary>
public interface IComponentBasedTable
{
    /// <summary>The value of <see cref="ManifestVO.type"/> in the manifests that list the files of this table.</summary>
    string ManifestType { get; }

    StaticDataController CreateController(string baseName);
}

public interface IComponentBasedStaticDataManifestFactory
{
    bool IsComponentBased(ManifestVO manifestVO);

    /// <summary>Creates a separate manifest for each file that <paramref name="manifestVO"/> lists.</summary>
    List<StaticDataDiffManifest> CreateManifests(IMarketConnectionInfo marketConnectionInfo, ManifestVO manifestVO);
}

public sealed class ComponentBasedStaticDataManifestFactory(Container container) : IComponentBasedStaticDataManifestFactory
{
    private readonly Dictionary<string, IComponentBasedTable> tables = FeatureParts.Find<IComponentBasedTable>()
        .Select(type => (IComponentBasedTable)container.Create(type)).ToDictionary(table => table.ManifestType);

    public bool IsComponentBased(ManifestVO manifestVO) => tables.ContainsKey(manifestVO.type ?? "");

    public List<StaticDataDiffManifest> CreateManifests(IMarketConnectionInfo marketConnectionInfo, ManifestVO manifestVO)
    {
        var manifests = new List<StaticDataDiffManifest>();
        foreach (var (baseName, _) in manifestVO.manifest ?? [])
        {
            var controller = tables[manifestVO.type].CreateController(baseName);
            container.Inject(controller);
            var manifest = new StaticDataDiffManifest(marketConnectionInfo, manifestVO);
            manifest.AddStaticDataController(controller);
            manifests.Add(manifest);
        }

        return manifests;
    }
}
