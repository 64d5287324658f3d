using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Events.Calendar;

namespace Tessary.Client.Core.Content.StaticData.Components;

public interface IComponentBasedStaticDataManifestFactory
{
    bool IsComponentBased(ManifestVO manifestVO);

    /// <summary>One manifest with one controller for each file of the record.</summary>
    List<StaticDataDiffManifest> CreateManifests(IMarketConnectionInfo marketConnectionInfo, ManifestVO manifestVO);
}

public sealed class ComponentBasedStaticDataManifestFactory(Container container) : IComponentBasedStaticDataManifestFactory
{
    private readonly Dictionary<string, Func<string, StaticDataController>> componentBasedStaticData =
        new() { ["seasonal_event"] = CreateSeasonalEventStaticDataController };

    public bool IsComponentBased(ManifestVO manifestVO) => componentBasedStaticData.ContainsKey(manifestVO.type ?? "");

    public List<StaticDataDiffManifest> CreateManifests(IMarketConnectionInfo marketConnectionInfo, ManifestVO manifestVO)
    {
        var manifests = new List<StaticDataDiffManifest>();
        foreach (var (baseName, _) in manifestVO.manifest ?? [])
        {
            var controller = componentBasedStaticData[manifestVO.type](baseName);
            container.Inject(controller);
            var manifest = new StaticDataDiffManifest(marketConnectionInfo, manifestVO);
            manifest.AddStaticDataController(controller);
            manifests.Add(manifest);
        }

        return manifests;
    }

    private static SeasonalEventStaticDataController CreateSeasonalEventStaticDataController(string baseName) =>
        new(new StaticDataConfiguration<SeasonalEventStaticDataVO>(baseName));
}
