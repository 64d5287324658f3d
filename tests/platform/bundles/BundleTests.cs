/*
 * Packs small content sources into bundle files, opens them over the shipped content of a headless
 * host, and checks loading, closing and refusal. Both tests go through `FileName`, which lies in
 * the data folder of the host that is shared within a test and disposed after it. Results are read
 * from the bundle's assets, or from the host's error log when opening gives null. `BundledNote` is
 * the asset type loaded from either source, and it records whether it was disposed.
 */
using System.IO.Compression;

namespace Tessary.Platform.Tests.Bundles;

public sealed class BundleTests : IDisposable
{
    private readonly HeadlessHost host =
        new(new MemorySource().With("notes/shipped.txt", "shipped").With("notes/both.txt", "old"));

    private string FileName => Path.Combine(host.Stage.DataFolder, "test.bundle");

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_bundle_lies_over_the_shipped_content_and_closes_only_its_own(bool destroy)
    {
        File.WriteAllBytes(FileName, Bundle.Pack(new MemorySource().With("notes/both.txt", "new")));
        var bundle = Bundle.Open(FileName)!;
        // The file goes before anything is loaded, so both loads have to work without it on disk.
        File.Delete(FileName);
        var (own, shipped) = (bundle.Assets.Load<BundledNote>("both")!, bundle.Assets.Load<BundledNote>("shipped")!);
        Assert.Equal(("new", "shipped"), (own.Text, shipped.Text));

        bundle.Close(destroy);
        // A second close changes nothing: after `Close(false)` the bundle's own note must stay
        // undisposed although this call asks for destruction.
        bundle.Close(destroyAssets: true);
        Assert.Equal((destroy, false), (own.IsDisposed, shipped.IsDisposed));
        Assert.Throws<ObjectDisposedException>(() => bundle.Assets);
    }

    [Theory]
    [InlineData("missing")]
    [InlineData("empty")]
    [InlineData("cut off")]
    [InlineData("altered")]
    [InlineData("vast")]
    public void A_damaged_bundle_is_refused_with_one_line(string damage)
    {
        var bytes = Uncompressed("some content");
        if (damage == "altered")
            bytes[bytes.AsSpan().IndexOf("some content"u8)]++;
        // Byte 27 of a zip directory entry is the highest byte of its uncompressed size, so 12
        // bytes of text now claim to be over two billion.
        if (damage == "vast")
            bytes[bytes.AsSpan().IndexOf("PK\x01\x02"u8) + 27] = 0x7F;
        // Cutting 30 bytes removes the 22-byte end record of the zip and 8 bytes of the directory
        // before it.
        if (damage != "missing")
            File.WriteAllBytes(FileName, damage switch { "empty" => [], "cut off" => bytes[..^30], _ => bytes });
        Assert.Null(Bundle.Open(FileName));
        Assert.Contains("test.bundle", Assert.Single(host.Log.Errors));
    }

    /// <summary>
    /// Storing without compression keeps the text readable in the bytes, where the test looks it up
    /// to alter it. The archive must be disposed before `ToArray`, since its directory is written
    /// only then.
    /// </summary>
    private static byte[] Uncompressed(string text)
    {
        var bytes = new MemoryStream();
        using (var zip = new ZipArchive(bytes, ZipArchiveMode.Create))
        using (var writer = new StreamWriter(zip.CreateEntry("a.txt", CompressionLevel.NoCompression).Open()))
            writer.Write(text);
        return bytes.ToArray();
    }

    private sealed class BundledNote(string text) : IAsset<BundledNote>, IDisposable
    {
        public string Text => text;

        public bool IsDisposed { get; private set; }

        public static BundledNote? Load(AssetLibrary library, string path) =>
            library.ReadText($"notes/{path}.txt") is { } text ? new BundledNote(text) : null;

        public void Dispose() => IsDisposed = true;
    }
}
