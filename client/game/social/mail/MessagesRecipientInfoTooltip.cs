using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Social.Mail;

/// <summary>Lists everybody who takes part.</summary>
public sealed class MessagesRecipientInfoTooltip()
    : BaseTooltipWithParam<IConversation>(DialogConstants.MessagesConversationRecipientInfoTooltip);
