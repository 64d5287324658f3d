namespace Tessary.Client.Core.Frame.Tracking;

/// <summary>
/// Writes log lines for crash reports. Each line begins with its <see cref="Tags"/>, such as "[Assets][Disk]".
/// </summary>
public static class TagLog
{
    private const int MostListedAssets = 50;

    public static void Log<TTag>(string message) where TTag : Tags.Tag => ErrorTracking.Log($"{Prefix<TTag>.Text} {message}");

    /// <summary>Describes assets for a log line: their number and, unless there are too many, their file names.</summary>
    public static string TryToLogAssetNames<T>(IReadOnlyCollection<T> requiredAssets, Func<T, string> fileName) =>
        requiredAssets.Count > MostListedAssets
            ? $"{requiredAssets.Count} assets"
            : $"{requiredAssets.Count} assets\n {string.Join(',', requiredAssets.Select(fileName))}";

    private static string PathOf(Type? tag) =>
        tag is null || tag == typeof(Tags) ? "" : $"{PathOf(tag.DeclaringType)}[{tag.Name}]";

    private static class Prefix<TTag>
    {
        public static readonly string Text = PathOf(typeof(TTag));
    }
}
