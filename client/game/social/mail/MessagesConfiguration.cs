namespace Tessary.Client.Game.Social.Mail;

public sealed class MessagesConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<MailboxUpdatedSignal>().FiredBy<MessagesModel>();
        Signal<MailboxConversationUpdatedSignal>().FiredBy<MessagesModel>();
        Signal<MessageDraftModelUpdatedSignal>().FiredBy<MessageDraftModel>();
        Signal<MessageCreateMessageSentSignal>().FiredBy<MessagesController>();
        Signal<MessageCreateMessageFailedSignal>().FiredBy<MessagesController>();
    }

    protected override void BindCommands()
    {
        Command<RequestMessagesOverviewCommand>().To((MessagesController c) => c.RequestMessageOverview);
        Command<RequestMessagesCommand>().To((MessagesController c) => c.RequestMessages);
        Command<RequestMessageMarkAsReadCommand>().To((MessagesController c) => c.RequestMessageMarkAsRead);
        Command<RequestDeleteMessageCommand>().To((MessagesController c) => c.DeleteMessage);
        Command<RequestAnswerConversationCommand>().To((MessagesController c) => c.RequestAnswerConversation);
        Command<MessagesCacheConversationReplyCommand>().To((MessagesController c) => c.CacheConversationReply);
        Command<RequestSendMessageCommand>().To((MessagesController c) => c.RequestSendMessage);
        Command<MessageDraftSetConversationTypeCommand>().To((MessagesController c) => c.SetDraftConversationType);
        Command<MessageDraftSetTextsCommand>().To((MessagesController c) => c.SetDraftTexts);
        Command<MessageSendReportPlayerCommand>().To((MessagesController c) => c.RequestReportPlayer);
        Command<MessagesOpenCreateMessageWithRecipientCommand>().To((MessagesController c) => c.OpenCreateMessageWithRecipient);
    }

    protected override void BindModels()
    {
        Model<MessagesModel>().As<IMessagesDataProvider>().As<IMessagesDataManipulator>(onlyFor: typeof(MessagesController));
        Model<MessageDraftModel>().As<IMessageDraftDataProvider>().As<IMessageDraftManipulator>();
    }

    protected override void BindControllers() => Controller<MessagesController>();
}
