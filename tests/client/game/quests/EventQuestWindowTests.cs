/*
 * Checks how the windows of event quests react to quest lists that arrive while they are open. The
 * tests here start a Mayor in the Advanced world, push responses straight into the messenger as
 * though the server had sent them, and open a window with OpenDialogCommand. They then read the
 * outcome from mediators, visible figures and the quest model. A quest has to be received before
 * it is looked up and handed to the dialog command.
 */
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Quests;
using Tessary.Client.Game.Quests.Characters;
using Tessary.Client.Game.Quests.KeyDialogs;
using Tessary.Client.Game.Quests.Window;
using Tessary.World;

namespace Tessary.Client.Tests.Game;

public sealed class EventQuestWindowTests
{
    [Fact]
    public void The_window_goes_on_with_the_next_quest_of_its_event_alone()
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        mayor.AwaitNoWindow();
        mayor.Get<OpenDialogCommand>().Execute(DialogConstants.KeyDialogQuests, QuestSamples.Festival(mayor.Client));
        mayor.Player.See(DialogConstants.KeyDialogQuests);
        var content = mayor.Client.Find<CollectiveQuestViewMediator>();

        // This quest belongs to another event than the sample on display, so the window must stay
        // with its own theme.
        Add(id: 1_000_001, "season_joy");
        Assert.Equal("theater_zodiac", content.DisplayedQuest.SubType);

        // Now the subType matches, so the window moves on. Both added quests carry the same title,
        // which is why the id is compared before the labels are counted.
        Add(id: 1_000_002, "theater_zodiac");
        Assert.Equal(1_000_002, content.DisplayedQuest.Id);
        Assert.Equal(
            2, mayor.Client.Find<QuestPopupMediator>().Node.GetAllInChildren<Text>().Count(text => text.Text == "The Next"));

        void Add(int id, string subType) => ((BackendMessageReceiver)mayor.Get<IQuorMessenger>()).ReceiveBackendMessage(
            new ResponseQuestServiceGetUpdates
            {
                ResponseData = [new QuestVO { id = id, type = "event", subType = subType, title = "The Next", state = "accepted",
                    successConditions = [new() { id = 1, maxProgress = 5 }] }],
            });
    }

    [Fact]
    public void The_window_of_the_last_milestones_hands_nothing_in_and_comes_back()
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        mayor.AwaitEvent();
        // The list is empty, yet the milestone quest can be looked up right after it. The lookup
        // relies on this call coming first.
        Receive();
        var last = mayor.Get<IQuestModelDataProvider>().GetQuest(FakeQuestIds.LAST_QUEST_MILESTONE_QUEST_ID)!;
        mayor.Get<OpenDialogCommand>().Execute(DialogConstants.KeyDialogLastQuestMilestone, last);
        mayor.Player.See(DialogConstants.KeyDialogLastQuestMilestone);

        // The story of the festival begins to tell itself, and news of the quests does not interrupt it.
        mayor.Player.Reachable("fullScreenCloseButton");
        Receive();

        // The storyteller and the quest giver stand in the same place.
        Assert.IsType<KeyDialogCharacterView>(Assert.Single(Figures(mayor)));
        mayor.Player.Click("fullScreenCloseButton");
        // Closing the story swaps the storyteller for the plain quest giver. Until then the green
        // button belongs to a window that is still covered.
        Assert.IsType<CharacterView>(Assert.Single(Figures(mayor)));
        mayor.Player.Click("greenButton");
        // Three seconds give a mistaken hand-in time to show, either as a missing quest or as a
        // reported problem.
        mayor.Client.Host.RunFor(3);

        Assert.Null(mayor.Player.Window);
        Assert.True(mayor.Get<IQuestModelDataProvider>().HasQuest(last.Id));
        Assert.Empty(mayor.Client.Problems);

        void Receive() => ((BackendMessageReceiver)mayor.Get<IQuorMessenger>()).ReceiveBackendMessage(
            new ResponseQuestServiceGetUpdates { ResponseData = [] });
    }

    [Fact]
    public void A_favor_that_is_not_open_yet_does_not_tell_the_story_of_the_festival()
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        mayor.AwaitEvent();
        ((BackendMessageReceiver)mayor.Get<IQuorMessenger>()).ReceiveBackendMessage(new ResponseQuestServiceGetUpdates
        {
            ResponseData = [new QuestVO { id = 1, type = "normal", state = "accepted", questGiverId = "humans_worker",
                waitingTime = 600, successConditions = [new() { id = 1, maxProgress = 5 }] }],
        });

        mayor.Get<OpenDialogCommand>().Execute(
            DialogConstants.KeyDialogQuestMainEventWaitingForQuest, mayor.Get<IQuestModelDataProvider>().GetQuest(1)!);
        mayor.Player.See(DialogConstants.KeyDialogQuestMainEventWaitingForQuest);
        mayor.Client.Host.RunFor(1);

        Assert.IsType<CharacterView>(Assert.Single(Figures(mayor)));
        Assert.False(mayor.Client.Find<QuestMilestoneKeyDialogsMediator>().Node.Named("openKeyDialogButton").IsActiveInHierarchy);
    }

    /// <summary>
    /// Hidden figures stay on the stage, so they are filtered by their active leftCharacter node.
    /// The query is lazy and sees the stage as it is when Assert.Single runs, which also fails if
    /// two figures overlap.
    /// </summary>
    private static IEnumerable<CharacterViewBase> Figures(Mayor mayor) => mayor.Client.Stage.Scenes.FindAll<CharacterViewBase>()
        .Where(figure => figure.Node.Named("leftCharacter").IsActiveInHierarchy);
}
