/*
 * Selects the downloader class that the loop creates for each request.
 */
namespace Tessary.Client.Core.Content.Downloads;

public enum DownloadMethod
{
    EngineWebRequest,
    Http,
}
