namespace Tessary.Client.Core.Content.Manifests;

/// <summary>The address that a file's name is appended to, and the folder that the file is stored in.</summary>
public sealed record AssetFileDownloadDetails(string Url, string BundlePath)
{
    public static readonly AssetFileDownloadDetails EMPTY = new("", "");
}
