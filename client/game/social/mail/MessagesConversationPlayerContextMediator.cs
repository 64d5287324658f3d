using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Social.Mail;

public sealed class MessagesConversationPlayerContextMediator : TooltipContentWithParamMediator<IMessagePost>
{
    [Wired] private readonly Text authorText = null!;
    [Wired] private readonly ButtonComponent reportButton = null!;

    [Inject] private readonly IMessagesDataProvider messages = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    /// <summary>Raised after the player has clicked the button.</summary>
    public event Action? Chosen;

    public override void Init(IMessagePost param)
    {
        authorText.Text = param.Author.Name ?? "";
        reportButton.SetButtonActive(messages.CanMessageBeReported(param));
        reportButton.OverwriteOnClickListener(() =>
        {
            openDialog.Execute(DialogConstants.MessagesReportPlayerWindow, param);
            Chosen?.Invoke();
        });
    }
}
