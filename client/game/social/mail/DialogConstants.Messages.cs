using Tessary.Client.Game.Social.Mail;

namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    public static readonly Dialog MessageAddRecipientWindow = Dialog.CreateNonModal("MessageAddRecipient", baseLayer: 4800);
    public static readonly Dialog MessageAddRecipientWindowContent = Dialog.CreateNonModal("MessageAddRecipient_content");
    public static readonly Dialog<IConversation> MessagesConversationWindow =
        Dialog<IConversation>.CreateNonModal("MessageConversation");
    public static readonly Dialog<IConversation> MessagesConversationContent =
        Dialog<IConversation>.CreateNonModal("MessageConversation_content");
    public static readonly Dialog MessageCreateContent = Dialog.CreateNonModal("MessageCreate_content");
    public static readonly Dialog MessageOverviewContent = Dialog.CreateNonModal("MessageOverview_content");
    public static readonly Dialog MessagesWindow = Dialog.CreateNonModal("Messages");
    public static readonly Dialog<IMessagePost> MessagesReportPlayerWindow =
        Dialog<IMessagePost>.CreateModal("ReportPlayerPopup");
    public static readonly Dialog<IMessagePost> MessagesReportPlayerContent =
        Dialog<IMessagePost>.CreateModal("ReportPlayerPopup_content");
    public static readonly Dialog MessagesConversationCopyTooltip = Dialog.CreateNonModal("MessagesConversationCopyTooltip");
    public static readonly Dialog MessagesConversationPlayerContextTooltip =
        Dialog.CreateNonModal("MessagesConversationPlayerContextTooltip");
    public static readonly Dialog MessagesConversationRecipientInfoTooltip =
        Dialog.CreateNonModal("MessagesConversationRecipientInfoTooltip");
}
