namespace Tessary.Client.Core.Content.Downloads;

public interface IQuorAssetDownloadConfig
{
    /// <summary>Holds until the run ends. Allowing it resumes a run that waits for that.</summary>
    bool IsCellularDownloadAllowed { get; set; }

    int MaxParallelDownloads { get; }

    DownloadMethod DownloadMethod { get; }

    DownloadBehavior DownloadBehavior { get; }

    void SetupResumeAction(Action action);

    /// <summary>For what the run has still to fetch.</summary>
    bool HasEnoughDiskSpace();

    void ApplyDownloadBehavior(DownloadBehavior behavior);

    bool TryAllowedToResume();

    bool ShouldNotLoadHighResAssets();
}
