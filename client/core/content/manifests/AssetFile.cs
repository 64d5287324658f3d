using System.Text.Json.Serialization;

namespace Tessary.Client.Core.Content.Manifests;

/// <summary>The address that a file's name is appended to, and the folder that the file is stored in.</summary>
public sealed record AssetFileDownloadDetails(string Url, string BundlePath)
{
    public static readonly AssetFileDownloadDetails EMPTY = new("", "");
}

/// <summary>One resolution of an asset.</summary>
public sealed class AssetFile : IAssetFileDownloadInfo
{
    public string fileName = "";
    public long fileSize;
    public string? sha256;

    /// <summary>Larger is finer.</summary>
    public int quality;
    public string pathInsideBundle = "";

    /// <summary>Never waited for: it comes in the background or not at all.</summary>
    public bool optional;

    [JsonIgnore] public string FileName => fileName;

    [JsonIgnore] public long FileSizeInBytes => fileSize;

    [JsonIgnore] public string? Sha256 => sha256;

    [JsonIgnore] public AssetFileDownloadDetails DownloadDetails { get; set; } = AssetFileDownloadDetails.EMPTY;
}
