/*
 * Handles the refusals that the server publishes as ResponseExceptionServiceException.
 * RequestOwners hears of the refusal first, and its answer decides whether a soft exception may
 * still open a popup. A soft exception ends in the signal, while any other data, or none, ends in
 * the popup for unrecoverable errors.
 */
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication.Errors;
using Tessary.Client.Core.Communication.Requests;
using Tessary.Client.Engine.Ui.Dialogs.Errors;

namespace Tessary.Client.Core.Communication;

/// <summary>Shows the server's exceptions to the player.</summary>
public sealed class ServerExceptionController(IErrorPopupController popups, SoftGameExceptionSignal.Trigger softGameException)
    : QuorController
{
    protected override void SubscribeToBus() => Subscribe<ResponseExceptionServiceException>(OnException);

    private void OnException(ResponseExceptionServiceException response)
    {
        // Comes before the branch, so that hard exceptions are reported to RequestOwners as well.
        // The price is null unless the data is a PriceRisenVO.
        var isAskedAgain = RequestOwners.Current.Refuse(response.RequestId, (response.ResponseData as PriceRisenVO)?.price);
        if (response.ResponseData is SoftGameExceptionVO soft)
        {
            OnSoftException(soft, isAskedAgain);
            return;
        }

        ErrorTracking.Log("Received backend exception: " + (response.ResponseData is { } exception
            ? $"Title: {exception.title} Message: {exception.message}"
            : "No backend exception provided"));
        popups.OpenUnrecoverableErrorPopup(null);
    }

    private void OnSoftException(SoftGameExceptionVO exception, bool isDealtWith)
    {
        if (!isDealtWith && !NoPopupSoftGameExceptionCodes.Contains(exception.code))
            popups.OpenGenericErrorPopup(new SoftExceptionErrorPopupConfiguration(exception.title, exception.message));
        if (ErrorTrackedSoftGameExceptionCodes.Contains(exception.code))
        {
            ErrorTracking.RecordException(
                "SoftGameExceptionReceived",
                $"Received SoftGameException with error code: `{exception.code}`, title: `{exception.title}`, "
                + $"message: `{exception.message}`");
        }

        // Fires even if no popup was opened, so a listener cannot conclude that the player has
        // seen a message.
        softGameException.Fire(exception);
    }
}
