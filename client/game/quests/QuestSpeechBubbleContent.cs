/*
 * Shows a quest giver's words in a tooltip. The tooltip type selects the dialog, and the content
 * mediator copies the parameters into three text fields.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Quests;

/// <param name="NpcName">The quest giver's name; null for no name.</param>
public sealed record QuestSpeechBubbleParams(string Title, string Body, string? NpcName);

public sealed class QuestSpeechBubbleTooltip() : BaseTooltipWithParam<QuestSpeechBubbleParams>(DialogConstants.QuestTooltip);

public sealed class QuestSpeechBubbleContent : TooltipContentWithParamMediator<QuestSpeechBubbleParams>
{
    [Wired] private readonly Text title = null!, body = null!, npcName = null!;

    public override void Init(QuestSpeechBubbleParams parameter)
    {
        title.Text = parameter.Title;
        body.Text = parameter.Body;
        npcName.Text = parameter.NpcName ?? "";
        // The two fields are hidden by different rules: the title when it is empty, the name only
        // when it is null. The body is always left as it is.
        title.Node.SetActive(parameter.Title != "");
        npcName.Node.SetActive(parameter.NpcName is not null);
    }
}
