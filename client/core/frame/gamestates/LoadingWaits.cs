using Tessary.Client.Core.Communication.Requests;
using Tessary.Client.Core.Content.Downloads;
using Tessary.Client.Core.Content.Inventory;
using Tessary.Client.Core.Content.Manifests;
using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Core.Frame.GameStates;

/// <summary>
/// The waits of loading states. They end even if what they wait for never comes, so no loading screen stays for ever.
/// </summary>
public sealed class LoadingWaits(
    IDialogModelDataProvider dialogs, IServerAssetsModel bundles, IDownloadedFilesDataProvider onDisk,
    IAssetDownloadStatusDataProvider download)
{
    /// <summary>Longer than any request takes to use up its silent retries and open its own popup.</summary>
    public const float PatienceSeconds = 90;

    private int lastAsked, lastFailed = -1;

    // The time that a player takes to answer an error popup does not count as waiting for the server.
    private bool IsPlayerAsked =>
        dialogs.HasOpenDialog(DialogConstants.RetryErrorPopup) || dialogs.HasOpenDialog(DialogConstants.GenericErrorPopup);

    /// <summary>Asks the server for what the next wait is for.</summary>
    public void Ask(Action ask)
    {
        var number = ++lastAsked;
        RequestOwners.Current.Attempt(ask, Fail, Fail);

        void Fail() => lastFailed = number;
    }

    /// <exception cref="TimeoutException">It did not happen within <see cref="PatienceSeconds"/>.</exception>
    public IEnumerator Until(Func<bool> condition, string what)
    {
        yield return AtMostUntil(condition, endsOnFailure: false);
        if (!condition())
            throw new TimeoutException($"Waited in vain for {what}.");
    }

    /// <summary>
    /// As <see cref="Until"/>, for what was asked for with <see cref="Ask"/>: it also gives up when that is refused or lost.
    /// </summary>
    public IEnumerator UntilAnswered(Func<bool> condition, string what)
    {
        yield return AtMostUntil(condition, endsOnFailure: true);
        if (!condition())
            throw new TimeoutException($"The server did not send {what}.");
    }

    /// <summary>
    /// For states that show pictures every player gets. A newcomer's are still on their way while the city is already open; one
    /// whose download has stopped goes on without them.
    /// </summary>
    public IEnumerator ForRequiredBundles(BundleConfigStrategy strategy = BundleConfigStrategy.REQUIRED) => AtMostUntil(
        () => !download.IsMainDownloadValid()
            || bundles.GetAssetsByStrategy(strategy).TrueForAll(file => onDisk.HasFileName(file.FileName)),
        endsOnFailure: false);

    /// <summary>Gives up without failing, for what the state can do without.</summary>
    public IEnumerator AtMostUntil(Func<bool> condition, bool endsOnFailure)
    {
        var waited = 0f;
        while (!condition() && waited < PatienceSeconds && !(endsOnFailure && lastFailed == lastAsked))
        {
            yield return null;
            waited = IsPlayerAsked ? 0 : waited + Stage.Current.Time.Delta;
        }
    }
}
