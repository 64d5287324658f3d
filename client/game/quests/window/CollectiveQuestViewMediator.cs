namespace Tessary.Client.Game.Quests.Window;

/// <summary>Goes on to the next quest of the event when one is finished.</summary>
public sealed class CollectiveQuestViewMediator : BaseQuestContentMediator
{
    [Wired] private readonly Text headline = null!;

    protected override void UpdateUIWithData(IQuest data)
    {
        base.UpdateUIWithData(data);
        headline.Text = data.Title ?? "";
    }

    // The event's own figure tells the story here.
    protected override void ShowCharacter()
    {
    }

    [Inject]
    private void ListenForSuccessor(QuestsAddedSignal added) => Subscribe(added, quests =>
    {
        if (quests.Find(quest => quest is { IsDailyLoginQuest: false, IsWaitingForUnlock: false }) is { } next)
            UpdateUIWithData(next);
        else
            Close();
    });
}
