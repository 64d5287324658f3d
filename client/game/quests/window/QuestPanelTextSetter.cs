/*
 * Copies the quest's headline and description to the window's texts, where null becomes empty
 * text.
 */
namespace Tessary.Client.Game.Quests.Window;

public sealed class QuestPanelTextSetter : AbstractQuestPopupContentModule
{
    [Wired] private readonly Text headline = null!, description = null!;

    public override void UpdateView(IQuest quest)
    {
        headline.Text = quest.Headline ?? "";
        description.Text = quest.Description ?? "";
    }
}
