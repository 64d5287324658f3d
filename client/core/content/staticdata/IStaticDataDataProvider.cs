namespace Tessary.Client.Core.Content.StaticData;

public interface IStaticDataDataProvider
{
    /// <summary>True from the end of the first full load until logout.</summary>
    bool IsStaticDataDownloaded { get; }
}
