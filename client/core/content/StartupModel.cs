/*
 * Keeps two flags, received and processed, which the setters raise independently of each other.
 * Raising the second also fires CityStartupProcessedSignal, and Invalidate lowers both.
 */
using Tessary.Client.Core.Frame.Startup;

namespace Tessary.Client.Core.Content;

public interface IStartupModelDataProvider
{
    bool IsStartupProcessed { get; }

    bool IsStartupReceived();
}

public interface IStartupModelSetters
{
    void SetStartupReceived();

    void SetStartupProcessed();
}

/// <summary>Whether the start-up data of this login has been received and processed.</summary>
public sealed class StartupModel(CityStartupProcessedSignal.Trigger startupProcessedTrigger)
    : InvalidatableModel, IStartupModelDataProvider, IStartupModelSetters
{
    private bool hasReceivedStartup;

    public bool IsStartupProcessed { get; private set; }

    public bool IsStartupReceived() => hasReceivedStartup;

    public void SetStartupReceived()
    {
        ErrorTracking.Log("StartupData has been received");
        hasReceivedStartup = true;
    }

    public void SetStartupProcessed()
    {
        ErrorTracking.Log("StartupData has been processed");
        // Set before the signal fires, so that subscribers already read true. A repeated call
        // fires again.
        IsStartupProcessed = true;
        startupProcessedTrigger.Fire();
    }

    /// <summary>
    /// Fires no signal; readers see the reset only when they ask again.
    /// </summary>
    public override void Invalidate() => hasReceivedStartup = IsStartupProcessed = false;
}
