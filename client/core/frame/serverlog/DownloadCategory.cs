/*
 * Names what a download record is about; LogController sends the member's name as text, so a
 * renamed member changes the record.
 */
namespace Tessary.Client.Core.Frame.ServerLog;

public enum DownloadCategory
{
    static_data,
    assets,
    city_data,
    manifest,
    download_screen,
}
