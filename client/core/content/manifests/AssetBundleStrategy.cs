/*
 * Ties nine of the BundleConfigStrategy values to fixed lower-case names; FORCED has no instance
 * here. The private constructor limits the instances to the static fields, and each one enters
 * itself in a shared dictionary as it is created. GetAllStrategies reads that dictionary, so a
 * newly added field shows up there without further code.
 */
namespace Tessary.Client.Core.Content.Manifests;

/// <summary>The names of the download strategies.</summary>
public sealed class AssetBundleStrategy
{
    // Must be declared before the strategies: their constructor adds them to this dictionary.
    private static readonly OrderedDictionary<BundleConfigStrategy, AssetBundleStrategy> allAssetbundleStrategies = [];

    public static readonly AssetBundleStrategy Included = new(BundleConfigStrategy.INCLUDED, "included");
    public static readonly AssetBundleStrategy Required = new(BundleConfigStrategy.REQUIRED, "required");
    public static readonly AssetBundleStrategy Optional = new(BundleConfigStrategy.OPTIONAL, "optional");
    public static readonly AssetBundleStrategy Event = new(BundleConfigStrategy.EVENT, "event");
    public static readonly AssetBundleStrategy Cauldron = new(BundleConfigStrategy.CAULDRON, "cauldron");
    public static readonly AssetBundleStrategy Spire = new(BundleConfigStrategy.SPIRE, "spire");
    public static readonly AssetBundleStrategy Season = new(BundleConfigStrategy.SEASON, "season");
    public static readonly AssetBundleStrategy Offer = new(BundleConfigStrategy.OFFER, "offer");
    public static readonly AssetBundleStrategy NoManifest = new(BundleConfigStrategy.NO_MANIFEST, "nomanifest");

    private AssetBundleStrategy(BundleConfigStrategy type, string name)
    {
        StrategyType = type;
        StrategyName = name;
        // Add throws if the key is already present, so two fields with the same type would make
        // the whole class fail to initialize.
        allAssetbundleStrategies.Add(type, this);
    }

    public BundleConfigStrategy StrategyType { get; }

    public string StrategyName { get; }

    /// <summary>
    /// For Event this gives "_event_".
    /// </summary>
    public string BuiltBundleStrategySuffix => $"_{StrategyName}_";

    /// <summary>
    /// Builds a new list in declaration order, so callers can change it without touching the
    /// dictionary.
    /// </summary>
    public static List<AssetBundleStrategy> GetAllStrategies() => [.. allAssetbundleStrategies.Values];
}
