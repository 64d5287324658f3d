namespace Tessary.Client.Core.Content.DownloadScreen;

/// <summary>A visit to another player's city that waits for a download.</summary>
public interface IInterruptedVisit
{
    bool IsUnderWay { get; }

    void GiveUp();
}
