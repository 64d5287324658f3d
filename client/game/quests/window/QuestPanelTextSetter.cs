namespace Tessary.Client.Game.Quests.Window;

public sealed class QuestPanelTextSetter : AbstractQuestPopupContentModule
{
    [Wired] private readonly Text headline = null!, description = null!;

    public override void UpdateView(IQuest quest) =>
        (headline.Text, description.Text) = (quest.Headline ?? "", quest.Description ?? "");
}
