namespace Tessary.Client.Core.Content.Manifests;

/// <summary>A group of bundles that are downloaded together, such as those of one event.</summary>
public sealed class BundleConfigs
{
    public BundleConfigStrategy Strategy;

    /// <summary>The event, season or offer that the bundles belong to, if any.</summary>
    public string? Tag;
    public List<BundleConfig> Bundles = [];
}
