using System.Text.Json.Serialization;

namespace Tessary.Client.Core.Content.Manifests;

/// <summary>The address that a file's name is appended to, and the folder that the file is stored in.</summary>
public sealed record AssetFileDownloadDetails(string Url, string BundlePath)
{
    public static readonly AssetFileDownloadDetails EMPTY = new("", "");
}

/// <summary>The bundle file that contains an asset in one resolution.</summary>
public sealed class AssetFile : IAssetFileDownloadInfo
{
    public string fileName = "";
    public long fileSize;
    public string? sha256;

    /// <summary>The resolution. A larger number means a finer picture.</summary>
    public int quality;
    public string pathInsideBundle = "";

    /// <summary>Whether the file is only downloaded in the background, so that the player never waits for it.</summary>
    public bool optional;

    [JsonIgnore] public string FileName => fileName;

    [JsonIgnore] public long FileSizeInBytes => fileSize;

    [JsonIgnore] public string? Sha256 => sha256;

    [JsonIgnore] public AssetFileDownloadDetails DownloadDetails { get; set; } = AssetFileDownloadDetails.EMPTY;
}
