/*
 * Sends the request for start-up data and turns its outcome into the end of a wait. Call Ask
 * before UntilReceived.
 */
using Tessary.Client.Core.Content;
using Tessary.Client.Core.Frame.Startup;

namespace Tessary.Client.Core.Frame.GameStates.Startup;

/// <summary>Requests the player's start-up data from the server, and waits until the data has arrived.</summary>
public sealed class StartupDataWait(
    LoadingWaits waits, IStartupModelDataProvider startupModel, GetStartupDataCommand getStartupData) : SignalSubscriber
{
    private bool isMissing;

    public void Ask()
    {
        // Must come before the request, or a missing answer from an earlier login would fail the
        // new wait.
        isMissing = false;
        getStartupData.Execute();
    }

    public IEnumerator UntilReceived() => waits.Until(IsReceived, "the start-up data");

    /// <summary>
    /// Received data takes precedence over the flag. Throwing here ends the wait immediately
    /// instead of after its time limit.
    /// </summary>
    private bool IsReceived() => startupModel.IsStartupReceived()
        || (isMissing ? throw new InvalidDataException("The server answered without start-up data.") : false);

    [Inject]
    private void Listen(StartupDataMissingSignal missing) => Subscribe(missing, () => isMissing = true);
}
