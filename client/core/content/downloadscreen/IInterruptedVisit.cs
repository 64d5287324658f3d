namespace Tessary.Client.Core.Content.DownloadScreen;

/// <summary>The way to another player's city, which a download may hold up.</summary>
public interface IInterruptedVisit
{
    bool IsUnderWay { get; }

    void GiveUp();
}
