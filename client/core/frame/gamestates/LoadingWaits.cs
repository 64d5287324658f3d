using Tessary.Client.Core.Communication.Requests;
using Tessary.Client.Core.Content.Downloads;
using Tessary.Client.Core.Content.Inventory;
using Tessary.Client.Core.Content.Manifests;
using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Core.Frame.GameStates;

/// <summary>
/// Lets a game state wait for something while it loads. Every wait has a time limit, so no loading screen stays for ever.
/// </summary>
public sealed class LoadingWaits(
    IDialogModelDataProvider dialogs, IServerAssetsModel bundles, IDownloadedFilesDataProvider onDisk,
    IAssetDownloadStatusDataProvider download)
{
    /// <summary>
    /// The time limit of a wait. It is long enough for any request to retry silently and then open its error popup.
    /// </summary>
    public const float PatienceSeconds = 90;

    private int lastAsked, lastFailed = -1;

    // The time that a player takes to answer an error popup does not count as waiting for the server.
    private bool IsPlayerAsked =>
        dialogs.HasOpenDialog(DialogConstants.RetryErrorPopup) || dialogs.HasOpenDialog(DialogConstants.GenericErrorPopup);

    /// <summary>
    /// Runs an action that sends a request. If the request fails, <see cref="UntilAnswered"/> stops waiting immediately.
    /// </summary>
    public void Ask(Action ask)
    {
        var number = ++lastAsked;
        RequestOwners.Current.Attempt(ask, Fail, Fail);

        void Fail() => lastFailed = number;
    }

    /// <exception cref="TimeoutException">The condition was still false after <see cref="PatienceSeconds"/>.</exception>
    public IEnumerator Until(Func<bool> condition, string what)
    {
        yield return UntilOrTimeout(condition, endsOnFailure: false);
        if (!condition())
            throw new TimeoutException($"Waited in vain for {what}.");
    }

    /// <summary>
    /// Like <see cref="Until"/>, but also gives up when the last request sent with <see cref="Ask"/> has failed.
    /// </summary>
    public IEnumerator UntilAnswered(Func<bool> condition, string what)
    {
        yield return UntilOrTimeout(condition, endsOnFailure: true);
        if (!condition())
            throw new TimeoutException($"The server did not send {what}.");
    }

    /// <summary>
    /// Waits until the pictures that a game state shows have been downloaded. A new player may have to wait, because the city
    /// opens before all pictures have arrived. The wait also ends if the download stops.
    /// </summary>
    public IEnumerator ForRequiredBundles(BundleConfigStrategy strategy = BundleConfigStrategy.REQUIRED) => UntilOrTimeout(
        () => !download.IsMainDownloadValid()
            || bundles.GetAssetsByStrategy(strategy).TrueForAll(file => onDisk.HasFileName(file.FileName)),
        endsOnFailure: false);

    /// <summary>Waits for something that the game state can do without: when the time is up, loading simply goes on.</summary>
    public IEnumerator UntilOrTimeout(Func<bool> condition, bool endsOnFailure)
    {
        var waited = 0f;
        while (!condition() && waited < PatienceSeconds && !(endsOnFailure && lastFailed == lastAsked))
        {
            yield return null;
            waited = IsPlayerAsked ? 0 : waited + Stage.Current.Time.Delta;
        }
    }
}
