/*
 * Declares the dialogs for reading, writing and reporting messages, as one part of a class that is
 * split by feature. Windows and the contents shown in them are separate entries. Only the report
 * popup and its content are modal.
 */
namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    public static readonly Dialog MessageAddRecipientWindow = Dialog.CreateNonModal("MessageAddRecipient", baseLayer: 4800);
    public static readonly Dialog MessageAddRecipientWindowContent = Dialog.CreateNonModal("MessageAddRecipient_content");
    /// <summary>
    /// The parameter is typed as object, so the compiler does not check it. Callers have to pass
    /// the type named in the trailing comment, here and in the other entries that have one.
    /// </summary>
    public static readonly Dialog<object> MessagesConversationWindow =
        Dialog<object>.CreateNonModal("MessageConversation"); // IConversation
    public static readonly Dialog<object> MessagesConversationContent =
        Dialog<object>.CreateNonModal("MessageConversation_content"); // IConversation
    public static readonly Dialog MessageCreateContent = Dialog.CreateNonModal("MessageCreate_content");
    /// <summary>
    /// MessagesWindowMediator opens this as its inbox tab.
    /// </summary>
    public static readonly Dialog MessageOverviewContent = Dialog.CreateNonModal("MessageOverview_content");
    public static readonly Dialog MessagesWindow = Dialog.CreateNonModal("Messages");
    public static readonly Dialog<object> MessagesReportPlayerWindow =
        Dialog<object>.CreateModal("ReportPlayerPopup"); // IMessagePost
    public static readonly Dialog<object> MessagesReportPlayerContent =
        Dialog<object>.CreateModal("ReportPlayerPopup_content"); // IMessagePost
    public static readonly Dialog MessagesConversationCopyTooltip = Dialog.CreateNonModal("MessagesConversationCopyTooltip");
    public static readonly Dialog MessagesConversationPlayerContextTooltip =
        Dialog.CreateNonModal("MessagesConversationPlayerContextTooltip");
    public static readonly Dialog MessagesConversationRecipientInfoTooltip =
        Dialog.CreateNonModal("MessagesConversationRecipientInfoTooltip");
}
