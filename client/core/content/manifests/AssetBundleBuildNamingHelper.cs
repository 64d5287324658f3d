using System.Text.RegularExpressions;

namespace Tessary.Client.Core.Content.Manifests;

/// <summary>Takes the name of a built bundle apart, such as "[winter]eventimages".</summary>
public static partial class AssetBundleBuildNamingHelper
{
    private const string TagGroup = "tag", BundleNameGroup = "bundleName";

    [GeneratedRegex(@"^(\[(?<tag>.*?)\])?(?<bundleName>\w+)")]
    public static partial Regex BundleRegex { get; }

    /// <summary>Empty if the pattern does not match.</summary>
    public static string GetGroupFromString(string text, Regex pattern, string group) => pattern.Match(text).Groups[group].Value;

    public static string GetBundleName(string name, Regex pattern) => GetGroupFromString(name, pattern, BundleNameGroup);

    /// <summary>Empty if there is none, which for an event's bundle is logged as a mistake.</summary>
    public static string GetTag(string name, Regex pattern, BundleConfigStrategy strategy)
    {
        var tag = GetGroupFromString(name, pattern, TagGroup);
        if (tag == "" && strategy == BundleConfigStrategy.EVENT)
            Log.Error($"Assetbundle {name} with strategy: {strategy} does not have a tag!");
        return tag;
    }
}
