using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Social.Mail;

/// <summary>What can be done about the author of a post.</summary>
public sealed class MessagesConversationPlayerContext()
    : BaseTooltipWithParam<IMessagePost>(DialogConstants.MessagesConversationPlayerContextTooltip);
