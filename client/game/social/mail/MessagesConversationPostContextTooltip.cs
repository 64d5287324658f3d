using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Social.Mail;

/// <summary>A menu of actions for a post.</summary>
public sealed class MessagesConversationPostContextTooltip()
    : BaseTooltipWithParam<IMessagePost>(DialogConstants.MessagesConversationCopyTooltip)
{
    protected override void InitContent(TooltipContentMediator? content)
    {
        base.InitContent(content);
        if (content is MessagesConversationPostContextMediator mediator)
            mediator.Chosen += () => HideTooltip();
    }
}
