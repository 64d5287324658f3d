namespace Tessary.Client.Core.Content.Manifests;

/// <summary>Bundles that are downloaded on the same occasion.</summary>
public sealed class BundleConfigs
{
    public BundleConfigStrategy Strategy;

    /// <summary>The event, season or offer that the bundles belong to, if any.</summary>
    public string? Tag;
    public List<BundleConfig> Bundles = [];
}
