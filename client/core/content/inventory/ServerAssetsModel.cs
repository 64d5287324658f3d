/*
 * Finds downloadable files and asset ids by alias, file name, tag or strategy. Index rebuilds
 * three lookups from the manifests and then runs the base class's own indexing; the queries here
 * read only what was built. Before the first Index, the list queries return empty lists and the
 * file name query returns null.
 */
using Tessary.Client.Core.Content.Manifests;

namespace Tessary.Client.Core.Content.Inventory;

/// <summary>The assets that the content network offers for download.</summary>
public interface IServerAssetsModel : IQuorAssetProvider
{
    IReadOnlyList<string> GetCityEntityConfigIdsWithAlias(string aliasEntity);

    string? GetCityEntityConfigIdForFileName(string fileName);

    List<IAssetFileDownloadInfo> GetEventAssetsByTag(string tag);

    List<IAssetFileDownloadInfo> GetSeasonAssetsByTag(string tag);

    /// <summary>In the returned list, files with the same tag follow one another.</summary>
    List<IAssetFileDownloadInfo> GetAssetsByStrategy(BundleConfigStrategy strategy);

    bool HasAssetInManifest(string referenceName);
}

public interface IServerAssetsModelSetter : IQuorManifestSetter;

public sealed class ServerAssetsModel(AssetProviderInitializedSignal.Trigger initialized, IPerformanceTrackerService performance)
    : AbstractQuorAssetManifestModel(initialized), IServerAssetsModel, IServerAssetsModelSetter
{
    /// <summary>
    /// Holds one id per file name; if several entities list the same file, the last one indexed
    /// wins.
    /// </summary>
    private readonly Dictionary<string, string> fileNameToCityEntityId = [];
    /// <summary>
    /// Null until the first Index. After that, an unknown key gives an empty sequence and not an
    /// exception.
    /// </summary>
    private ILookup<string, string>? aliasToEntities;
    private ILookup<(BundleConfigStrategy Strategy, string Tag), BundleConfig>? strategyTagToBundleMapping;

    public override bool HandlesVariant(string? variant) => AssetBundleStrategy.GetAllStrategies()
        .Exists(strategy => strategy != AssetBundleStrategy.Included && strategy.StrategyName == variant);

    public bool HasAssetInManifest(string referenceName) => GetAsset(referenceName) is not null;

    /// <summary>
    /// Returns the entities that point to aliasEntity, not aliasEntity itself.
    /// </summary>
    public IReadOnlyList<string> GetCityEntityConfigIdsWithAlias(string aliasEntity) => [.. aliasToEntities?[aliasEntity] ?? []];

    public string? GetCityEntityConfigIdForFileName(string fileName) => fileNameToCityEntityId.GetValueOrDefault(fileName);

    public List<IAssetFileDownloadInfo> GetEventAssetsByTag(string tag) => Tagged(BundleConfigStrategy.EVENT, tag);

    public List<IAssetFileDownloadInfo> GetSeasonAssetsByTag(string tag) => Tagged(BundleConfigStrategy.SEASON, tag);

    /// <summary>
    /// The lookup's key needs a tag as well, so this goes through all groups and joins those of the
    /// strategy.
    /// </summary>
    public List<IAssetFileDownloadInfo> GetAssetsByStrategy(BundleConfigStrategy strategy) =>
        [.. strategyTagToBundleMapping?.Where(tag => tag.Key.Strategy == strategy).SelectMany(bundles => bundles) ?? []];

    protected override void Index(List<AssetManifest> manifests)
    {
        var entities = manifests.SelectMany(manifest => manifest.CityEntityAssets).ToList();
        using (performance.CreateStopwatch("ServerAssetsModel - update Aliases"))
        {
            aliasToEntities = entities.Where(entity => !string.IsNullOrEmpty(entity.alias))
                .ToLookup(entity => entity.alias!, entity => entity.referenceName);
        }

        using (performance.CreateStopwatch("ServerAssetsModel - FileNameReferences"))
        {
            // This dictionary is reused while the two lookups are replaced, so without Clear it
            // would keep file names from earlier manifests.
            fileNameToCityEntityId.Clear();
            foreach (var entity in entities)
                entity.qualities.ForEach(file => fileNameToCityEntityId[file.fileName] = entity.referenceName);
        }

        using (performance.CreateStopwatch("ServerAssetsModel - strategy Mapping"))
        {
            // Groups with the same strategy and tag are merged, even across manifests. A group
            // without a tag is filed under the empty tag: an EVENT group with a null tag gets the
            // key (EVENT, "").
            strategyTagToBundleMapping = manifests.SelectMany(manifest => manifest.BundleConfigs)
                .SelectMany(group => group.Bundles, (group, bundle) => (Key: (group.Strategy, group.Tag ?? ""), Bundle: bundle))
                .ToLookup(entry => entry.Key, entry => entry.Bundle);
        }

        using (performance.CreateStopwatch("ServerAssetsModel - base Manifest"))
            base.Index(manifests);
    }

    /// <summary>
    /// Both parts of the key must match exactly, including the case of the tag.
    /// </summary>
    private List<IAssetFileDownloadInfo> Tagged(BundleConfigStrategy strategy, string tag) =>
        [.. strategyTagToBundleMapping?[(strategy, tag)] ?? []];
}
