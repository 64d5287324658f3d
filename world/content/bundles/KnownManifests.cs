using System.Text;

namespace Tessary.World.Content.Bundles;

/// <summary>The manifests of all bundles, remembered from one start to the next because packing the bundles takes long.</summary>
internal sealed record KnownManifests(string Assets, string Localization)
{
    public const string FileName = "bundles.txt";

    // Any change in these folders makes the stored manifests invalid, because every file there may belong to a bundle.
    private static readonly string[] OwnFolders = ["bundles", "texts"];

    /// <param name="contentFolder">The folder with the bundles' files.</param>
    /// <param name="dataFolder">Where the manifests are stored; null to remember nothing.</param>
    /// <param name="pack">Packs the bundles. Called only if the stored manifests are missing or outdated.</param>
    public static KnownManifests Of(string contentFolder, string? dataFolder, Func<PackedContent> pack)
    {
        var memo = new Memo(dataFolder, FileName);
        if (memo.Read()?.Split('\n') is [var state, var others, var assets, var localization]
            && state == StateOf(contentFolder, others.Split('|', StringSplitOptions.RemoveEmptyEntries)))
            return new KnownManifests(assets, localization);
        var packed = pack();
        if (packed.Damage.Count > 0)
            return new KnownManifests(packed.Manifest, packed.LocalizationManifest);
        string[] borrowed =
        [
            .. packed.Sources.Select(file => Path.GetRelativePath(contentFolder, file))
                .Where(file => !OwnFolders.Contains(file.Split(Path.DirectorySeparatorChar)[0])),
        ];
        memo.Write(string.Join(
            '\n', StateOf(contentFolder, borrowed), string.Join('|', borrowed), packed.Manifest, packed.LocalizationManifest));
        return new KnownManifests(packed.Manifest, packed.LocalizationManifest);
    }

    /// <summary>
    /// A digest of the files' names and contents. Sizes and dates are not enough, because a repaired file can have the same.
    /// </summary>
    private static string StateOf(string contentFolder, string[] borrowed)
    {
        var text = new StringBuilder();
        var own = OwnFolders.Select(folder => Path.Combine(contentFolder, folder)).Where(Directory.Exists)
            .SelectMany(folder => Directory.GetFiles(folder, "*", SearchOption.AllDirectories));
        try
        {
            foreach (var file in own.Concat(borrowed.Select(file => Path.Combine(contentFolder, file))).Where(File.Exists))
                text.Append(file).Append(StaticTables.HashOf(File.ReadAllBytes(file)));
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            return "";
        }

        return StaticTables.HashOf(Encoding.UTF8.GetBytes(text.ToString()));
    }
}
