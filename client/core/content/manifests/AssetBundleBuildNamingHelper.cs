using System.Text.RegularExpressions;

namespace Tessary.Client.Core.Content.Manifests;

/// <summary>Splits the name of a bundle, such as "[winter]eventimages", into its tag and the rest.</summary>
public static partial class AssetBundleBuildNamingHelper
{
    private const string TagGroup = "tag", BundleNameGroup = "bundleName";

    [GeneratedRegex(@"^(\[(?<tag>.*?)\])?(?<bundleName>\w+)")]
    public static partial Regex BundleRegex { get; }

    /// <summary>Empty if the pattern does not match.</summary>
    public static string GetGroupFromString(string text, Regex pattern, string group) => pattern.Match(text).Groups[group].Value;

    public static string GetBundleName(string name, Regex pattern) => GetGroupFromString(name, pattern, BundleNameGroup);

    /// <summary>
    /// Returns an empty text if the name has no tag. For a bundle of an event, the missing tag is also logged as an error.
    /// </summary>
    public static string GetTag(string name, Regex pattern, BundleConfigStrategy strategy)
    {
        var tag = GetGroupFromString(name, pattern, TagGroup);
        if (tag == "" && strategy == BundleConfigStrategy.EVENT)
            Log.Error($"Assetbundle {name} with strategy: {strategy} does not have a tag!");
        return tag;
    }
}
