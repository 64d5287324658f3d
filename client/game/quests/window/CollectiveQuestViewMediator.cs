namespace Tessary.Client.Game.Quests.Window;

/// <summary>Shows a quest of an event. When the event's next quest arrives, the window shows that quest instead.</summary>
public sealed class CollectiveQuestViewMediator : BaseQuestContentMediator
{
    [Wired] private readonly Text headline = null!;

    // Shows no quest giver, because another character tells the event's story in this window.
    public override void ShowCharacter()
    {
    }

    protected override void UpdateUIWithData(IQuest data)
    {
        base.UpdateUIWithData(data);
        headline.Text = data.Title ?? "";
        SetWindowTitle(headline.Text);
    }

    [Inject]
    private void ListenForSuccessor(QuestsAddedSignal added) => Subscribe(added, quests =>
    {
        // Ignores quests of the city and of other events.
        if (DisplayedQuest is null || !quests.Exists(quest => quest.SubType == DisplayedQuest.SubType))
            return;
        if (quests.Find(quest => quest is { IsDailyLoginQuest: false, IsWaitingForUnlock: false }
            && quest.SubType == DisplayedQuest.SubType) is { } next)
            UpdateUIWithData(next);
        else
            Close();
    });
}
