namespace Tessary.Client.Core.Content.StaticData;

public interface IStaticDataManager
{
    /// <summary>A routine that ends when every table is in its model.</summary>
    IEnumerator DownloadAndApplyStaticData();
}
