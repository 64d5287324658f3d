namespace Tessary.Client.Game.Social.Chat;

public sealed class ChatConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<ChatConnectionChangedSignal>().FiredBy<ChatModel>();
        Signal<ChatRoomsUpdatedSignal>().FiredBy<ChatModel>();
        Signal<ChatNewMessagePushedSignal>().FiredBy<ChatModel>();
        Signal<ChatRoomHistorySetSignal>().FiredBy<ChatModel>();
        Signal<ChatMarkRoomAsReadSignal>().FiredBy<ChatModel>();
        Signal<OwnChatPlayerWasChangedSignal>().FiredBy<ChatModel>();
    }

    protected override void BindCommands()
    {
        Command<CoreChatMarkAsReadCommand>().To((CoreChatController c) => c.MarkRoomAsRead);
        Command<CoreChatSendMessageCommand>().To((CoreChatController c) => c.SendMessage);
    }

    protected override void BindModels()
    {
        Model<ChatModel>().As<IChatModelGetter>(onlyFor: typeof(ChatModelDataProvider))
            .As<IChatModelSetter>(onlyFor: typeof(CoreChatController));
        Model<ChatModelDataProvider>().As<IChatModelDataProvider>();
    }

    protected override void BindControllers() => Controller<CoreChatController>();
}
