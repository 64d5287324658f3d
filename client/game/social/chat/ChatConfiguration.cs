namespace Tessary.Client.Game.Social.Chat;

[Place(75)]
public sealed class ChatConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<ChatUpdatedSignal>().FiredBy<ChatModel>();

    protected override void BindCommands()
    {
        Command<ChatSendMessageCommand>().To((ChatController c) => c.SendMessage);
        Command<ChatMarkAsReadCommand>().To((ChatController c) => c.MarkRoomAsRead);
    }

    protected override void BindModels() =>
        Model<ChatModel>().As<IChatDataProvider>().As<IChatManipulator>(onlyFor: typeof(ChatController));

    protected override void BindControllers() => Controller<ChatController>();
}
