/*
 * Brings failed batches back to the server in rounds. A batch that has used up its automatic
 * retries joins the waiting list; a round moves the waiting batches to the resent list and starts
 * them, oldest first. Each outcome, reported by signal or by a direct call, takes its batch off
 * the resent list, and the last one ends the round. `IsRetryingAllRequests` stays true for the
 * whole round and blocks a second one, so whatever ends a round must clear it.
 */
using Tessary.Client.Core.Communication.Errors;
using Tessary.Client.Core.Communication.Requests;
using Tessary.Client.Core.Communication.Socket;
using Tessary.Client.Core.Frame.Network;
using Tessary.Client.Engine.Ui;

namespace Tessary.Client.Core.Communication.Retry;

/// <summary>
/// Keeps the requests whose automatic retries have all failed. Sends them again when the player asks for it, when the server can
/// be reached again, or before a newer request.
/// </summary>
public sealed class RequestRetryController(
    IRetryableRequestsModel model,
    IRetryableRequestsModelSetters setters,
    ILoadingBlocker loadingBlocker,
    INetworkConnection network,
    IRetryPopup popup,
    IScriptedPlay script,
    RequestSucceededSignal requestSucceeded,
    RequestFailedSignal requestFailed,
    StompClientConnectedSignal connected) : QuorController
{
    private const float NO_CONNECTION_SPINNER_SECONDS = 1;

    public void AutomaticRequestRetriesFailed(IRequestManager manager, IError error)
    {
        setters.AddFailedRetryableRequest(manager);
        // With A and B resent, A's failure leaves B in the list and the round goes on; B's failure
        // then empties the list and ends the round.
        if (setters.RemoveRetryingRequest(manager) && model.GetAllRetryingRequests().Count == 0)
            EndWithErrors();
        OpenRetryPopup();
    }

    public void ResendAllRetryableRequest()
    {
        var waiting = model.GetAllRetryableRequests();
        if (model.IsRetryingAllRequests || waiting.Count == 0)
            return;

        // Set before the connection check, so that further calls are ignored even while only the
        // spinner is shown.
        setters.IsRetryingAllRequests = true;
        if (!network.HasNetworkConnection)
        {
            Log.Info("Cannot retry requests because no internet connection is available.");
            CoroutineService.StartCoroutine(PretendToRetry());
            return;
        }

        // Moves all requests to the list of running retries before sending the first one, because a request may already end while
        // it is being sent.
        Log.Info($"Retry requests after timeout: {waiting.Count}");
        foreach (var manager in waiting)
        {
            setters.RemoveRetryableRequest(manager);
            setters.AddRetryingRequest(manager);
        }

        // `waiting` is a copy, so an outcome that arrives during this loop can change the model's
        // lists without disturbing it.
        foreach (var manager in waiting)
            manager.StartSending(retryOnTimeout: false);
    }

    /// <summary>
    /// Checks the connection first, because without one a resend would send nothing and only show
    /// the spinner.
    /// </summary>
    public void SendAhead()
    {
        if (network.HasNetworkConnection)
            ResendAllRetryableRequest();
    }

    protected override void SubscribeToBus()
    {
        Subscribe(requestSucceeded, OnRequestSucceeded);
        Subscribe(requestFailed, OnRequestFailed);
        Subscribe(connected, _ => ResendAllRetryableRequest());
    }

    // Shows the loading blocker for a moment. Without it, the button of the retry popup would seem to do nothing.
    private IEnumerator PretendToRetry()
    {
        loadingBlocker.ShowImmediate();
        try
        {
            yield return new WaitForSeconds(NO_CONNECTION_SPINNER_SECONDS);
        }
        finally
        {
            loadingBlocker.Hide();
            setters.IsRetryingAllRequests = false;
        }

        OpenRetryPopup();
    }

    private void OnRequestSucceeded(IRequestManager manager)
    {
        // A success outside the round shows that the server answers again, so the waiting batches
        // are resent too.
        if (!setters.RemoveRetryingRequest(manager))
        {
            ResendAllRetryableRequest();
            return;
        }

        Log.Info($"Retried request suceeded: {manager}");
        if (model.GetAllRetryingRequests().Count is > 0 and var left)
        {
            Log.Info($"Still wating for requests: {left}");
            return;
        }

        popup.Close();
        // Must be cleared before the resend below, which returns at once while the flag is set. If
        // A failed again and B then succeeded, A is waiting here and gets another round.
        setters.IsRetryingAllRequests = false;
        if (model.GetAllRetryableRequests().Count is > 0 and var failed)
        {
            Log.Info($"Retrying requests successful. Resending rest of retryables: {failed}");
            ResendAllRetryableRequest();
        }
        else
        {
            loadingBlocker.Hide();
        }
    }

    private void OnRequestFailed(IRequestManager manager, IError? error)
    {
        // A batch that has ended for good must not be sent again, even if it was still waiting for
        // the player.
        setters.RemoveRetryableRequest(manager);
        if (!setters.RemoveRetryingRequest(manager) || model.GetAllRetryingRequests().Count > 0)
            return;

        EndWithErrors();
        // At logout the batches are given up with this error, so there is nothing to offer the
        // player.
        if (error is not NoSessionError)
            OpenRetryPopup();
    }

    private void EndWithErrors()
    {
        Log.Info("All retried requests have come back and some of them with errors");
        setters.IsRetryingAllRequests = false;
        loadingBlocker.Hide();
    }

    private void OpenRetryPopup()
    {
        var isInTutorial = script is { IsActive: true, IsFinished: false };
        if (!isInTutorial && model.GetAllRetryableRequests().Count > 0)
            popup.Open();
    }
}
