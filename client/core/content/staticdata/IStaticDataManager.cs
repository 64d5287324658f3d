namespace Tessary.Client.Core.Content.StaticData;

public interface IStaticDataManager
{
    /// <summary>A routine that ends when every table is in its model. It waits for the world login first.</summary>
    IEnumerator DownloadAndApplyStaticData();

    /// <summary>A routine that fetches and applies the seasonal events' files anew; it ends at once while another does.</summary>
    IEnumerator RedownloadAndApplyStaticData();
}
