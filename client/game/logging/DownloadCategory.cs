/*
 * Tells kinds of download apart; the member names are also their ToString text.
 */
namespace Tessary.Client.Game.Logging;

public enum DownloadCategory
{
    static_data,
    assets,
    city_data,
    manifest,
    download_screen,
}
