using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Game.Social.Mail;

/// <summary>The mailbox, and the form for a new message.</summary>
public sealed class MessagesWindowMediator : AbstractWindowMediator
{
    public void SwitchToInboxTab() => OpenTab(DialogConstants.MessageOverviewContent);
}
