/*
 * Declares the shared dialog descriptors: confirmation popups, error popups, and general window
 * and popup styles. Error popups are modal and use DialogPriority.Error, and ErrorPopupController
 * opens several of them. Confirmation windows take a ConfirmationPopupParam, whose values
 * ConfirmationContent puts on screen. Some fields share a string or carry one that belongs to
 * another name, so the string and not the field tells which dialog is meant.
 */
using Tessary.Client.Core.Communication;
using Tessary.Client.Engine.Ui.Dialogs.Errors;
using Tessary.Client.Engine.Ui.Dialogs.Popups;

namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    public static readonly Dialog BattleWindowStyle = Dialog.CreateNonModal("BattlePopup");
    public static readonly Dialog ConfirmationContent = Dialog.CreateNonModal("Confirmation_content");
    public static readonly Dialog<ConfirmationPopupParam> ConfirmationPopup =
        Dialog<ConfirmationPopupParam>.CreateModal("ConfirmationPopup");
    /// <summary>
    /// Note the small b in "Setbuilding"; the content in the city part is spelled with a capital.
    /// </summary>
    public static readonly Dialog<ConfirmationPopupParam> ConfirmationPopupSetBuildingMovement =
        Dialog<ConfirmationPopupParam>.CreateModal("ConfirmationPopupSetbuildingMovement");
    /// <summary>
    /// Uses the same string as ConfirmationPopupWithHardwareBackButton below, but as a modal with
    /// error priority instead of a non-modal on a base layer. Use this one when a question must be
    /// seen over an error popup.
    /// </summary>
    public static readonly Dialog<ConfirmationPopupParam> ConfirmationPopupAboveErrors =
        Dialog<ConfirmationPopupParam>.CreateModal("ConfirmationPopupWithHardwareBackButton", priority: DialogPriority.Error);
    public static readonly Dialog<ConfirmationPopupParam> ConfirmationPopupWithHardwareBackButton =
        Dialog<ConfirmationPopupParam>.CreateNonModal("ConfirmationPopupWithHardwareBackButton", baseLayer: 4800);
    public static readonly Dialog<ConfirmationPopupParam> ConfirmationPopupWithHardwareBackButtonContent =
        Dialog<ConfirmationPopupParam>.CreateNonModal("ConfirmationPopupWithHardwareBackButton_content", baseLayer: 4800);
    public static readonly Dialog DefaultContent = Dialog.CreateNonModal("DefaultContent");
    public static readonly Dialog DefaultWindow = Dialog.CreateNonModal("DefaultWindow");
    /// <summary>
    /// Carries the string "DownloadNeeded_content". "Confirmation_content" belongs to the
    /// ConfirmationContent field above, so choose between these by string.
    /// </summary>
    public static readonly Dialog<ConfirmationPopupParam> ConfirmationPopupContent =
        Dialog<ConfirmationPopupParam>.CreateNonModal("DownloadNeeded_content");
    public static readonly Dialog DownloadNeededPopup = Dialog.CreateModal("DownloadNeededPopup");
    public static readonly Dialog EmptyBackgroundStyle = Dialog.CreateNonModal("EmptyBackgroundWindow");
    public static readonly Dialog EmptyBgPopupStyle = Dialog.CreateNonModal("EmptyBGPopup");
    /// <summary>
    /// The error windows are modal with error priority, while this popup's content is non-modal and
    /// has no priority.
    /// </summary>
    public static readonly Dialog<ErrorPopupConfiguration> GenericErrorPopup =
        Dialog<ErrorPopupConfiguration>.CreateModal("ErrorGeneric", priority: DialogPriority.Error);
    public static readonly Dialog<ErrorPopupConfiguration> GenericErrorPopupContent =
        Dialog<ErrorPopupConfiguration>.CreateNonModal("ErrorGeneric_content");
    /// <summary>
    /// ErrorPopupController opens this with either an UnrecoverableErrorPopupConfiguration or a
    /// TimeoutErrorPopupConfiguration, so the parameter has to stay their common type.
    /// </summary>
    public static readonly Dialog<ErrorPopupConfiguration> RetryErrorPopup =
        Dialog<ErrorPopupConfiguration>.CreateModal("ErrorRetry", priority: DialogPriority.Error);
    public static readonly Dialog<ErrorPopupConfiguration> RetryErrorPopupContent =
        Dialog<ErrorPopupConfiguration>.CreateNonModal("ErrorRetry_content");
    /// <summary>
    /// A separate entry from GenericErrorPopupContent: it has the string "GeneralError_content" and
    /// takes no configuration.
    /// </summary>
    public static readonly Dialog GeneralErrorContent = Dialog.CreateNonModal("GeneralError_content");
    /// <summary>
    /// Non-modal on a base layer, unlike ConfirmationPopup, though both take the same parameter.
    /// </summary>
    public static readonly Dialog<ConfirmationPopupParam> LogoutConfirmationPopup =
        Dialog<ConfirmationPopupParam>.CreateNonModal("LogoutConfirmationPopup", baseLayer: 4800);
    public static readonly Dialog<ConfirmationPopupParam> LogoutConfirmationPopupContent =
        Dialog<ConfirmationPopupParam>.CreateNonModal("LogoutConfirmationPopup_content", baseLayer: 4800);
    public static readonly Dialog NormalPopup = Dialog.CreateNonModal("NormalPopup");
    public static readonly Dialog NormalWindow = Dialog.CreateNonModal("NormalWindow");
    public static readonly Dialog QuestPopupStyle = Dialog.CreateNonModal("QuestPopup");
    public static readonly Dialog RatingPopup = Dialog.CreateNonModal("RatingPopup", baseLayer: 4800);
    public static readonly Dialog RatingPopupContent = Dialog.CreateNonModal("RatingPopup_content");
    public static readonly Dialog SomeText = Dialog.CreateNonModal("SomeText");
    public static readonly Dialog Storage = Dialog.CreateNonModal("Storage");
    public static readonly Dialog TabWindow = Dialog.CreateNonModal("TabWindow");
    public static readonly Dialog TabWindowFavouriteFlag = Dialog.CreateNonModal("TabWindow_FavouriteFlag");
    public static readonly Dialog TabWindowSingleContent = Dialog.CreateNonModal("TabWindowSingleScrollView");
    /// <summary>
    /// OpenUnrecoverableErrorPopup does not use this entry despite the name; it opens
    /// RetryErrorPopup or ServerUpdateErrorPopup.
    /// </summary>
    public static readonly Dialog<ErrorPopupConfiguration> UnrecoverableErrorPopup =
        Dialog<ErrorPopupConfiguration>.CreateModal("UnrecoverableError", priority: DialogPriority.Error);
    public static readonly Dialog UnrecoverableErrorPopupContent = Dialog.CreateNonModal("UnrecoverableError_content");
    /// <summary>
    /// Takes the IError itself. RetryErrorPopup takes an ErrorPopupConfiguration, so the two cannot
    /// be exchanged.
    /// </summary>
    public static readonly Dialog<IError> RetryPopup = Dialog<IError>.CreateModal("RetryPopup", priority: DialogPriority.Error);
    public static readonly Dialog RetryPopupContent = Dialog.CreateNonModal("RetryPopup_content");
    /// <summary>
    /// Opened for error code 503. It takes no parameter, so the error's details do not reach the
    /// popup.
    /// </summary>
    public static readonly Dialog ServerUpdateErrorPopup =
        Dialog.CreateModal("ServerUpdateErrorPopup", priority: DialogPriority.Error);
    /// <summary>
    /// Repeats the modal flag and priority of its window, unlike the other error contents here.
    /// </summary>
    public static readonly Dialog ServerUpdateErrorPopupContent =
        Dialog.CreateModal("ServerUpdateErrorPopup_content", priority: DialogPriority.Error);
}
