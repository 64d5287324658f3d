using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Buildings.Wonders;
using Tessary.Client.Game.Buildings.Wonders.Help;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Social.Mail;

public sealed class MessagesConversationPostContextMediator : TooltipContentWithParamMediator<IMessagePost>
{
    [Wired] private readonly ButtonComponent copyButton = null!, wonderHelpButton = null!;

    [Inject] private readonly DisplayAWHelpOptionCommand displayWonderHelp = null!;
    [Inject] private readonly IAncientWondersDataProvider wonders = null!;
    [Inject] private readonly IOwnPlayerModelDataProvider ownPlayer = null!;

    /// <summary>Raised after the player has clicked a button and its action has run.</summary>
    public event Action? Chosen;

    public override void Init(IMessagePost param)
    {
        var author = param.Author.Id;
        wonderHelpButton.Node.SetActive(
            wonders.ShouldShowAncientWonderHelp() && author != ownPlayer.Id
            && author != MessagesConstants.MESSAGES_SUPPORT_USER_ID);
        copyButton.OverwriteOnClickListener(() => Choose(param.Post.CopyToClipboard));
        wonderHelpButton.OverwriteOnClickListener(() => Choose(() => displayWonderHelp.Execute(author)));
    }

    private void Choose(Action action)
    {
        action();
        Chosen?.Invoke();
    }
}
