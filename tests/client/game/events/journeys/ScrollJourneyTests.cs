using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Events.Journeys;
using Tessary.Client.Game.Events.Theater;
using Tessary.Client.Game.Events.Theater.Progress;
using Tessary.Client.Game.Resources;
using Tessary.World;

namespace Tessary.Client.Tests.Game;

/// <summary>A journey along the chests of a landscape, played through its window against the real world.</summary>
public sealed class ScrollJourneyTests : IDisposable
{
    private readonly Mayor mayor = new(StartingWorld.Advanced, firstEvent: "scroll_aquatic");

    private TestClient Client => mayor.Client;

    private TheaterEventProgressBar Steps => Client.Find<TheaterEventProgressBar>();

    public void Dispose() => mayor.Dispose();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_traveller_goes_from_chest_to_chest_and_beyond_the_goal(bool isImpatient)
    {
        mayor.AwaitEvent();
        Client.Get<OpenChestCommand>().Execute(Client.Get<ICurrencyEventDataProvider>().GetCurrencyOptions()[^1]);
        Client.RunUntil(() => mayor.Has(ResourceType.EVENT_CURRENCY) == 760);
        Client.Get<OpenDialogCommand>().Execute(DialogConstants.ScrollAquaticMain);
        Client.RunUntil(() => Client.Stage.Scenes.FindAll<ScrollingEventChestView>().Any());

        // What lies beyond the goal counts for the next way.
        for (var last = 0; last <= Steps.Progress;)
        {
            last = Steps.Progress;
            OpenChest(isImpatient);
            Client.RunUntil(() => Steps.Progress == Client.Find<AbstractEventProgressMediator>().GetCurrentProgress());
        }

        OpenChest(isImpatient);
        Assert.Empty(Client.Problems);
    }

    private void OpenChest(bool isImpatient)
    {
        var windows = mayor.Get<IDialogModelDataProvider>();
        Client.RunUntil(() =>
        {
            if (isImpatient)
                Press<ScrollingBackgroundSkipAnimationButtonMediator>();
            Press<ScrollingEventChestView>();
            return windows.HasOpenDialog(DialogConstants.ScrollAquaticReward);
        });
        Client.Host.RunFor(0.5);
        Client.Find<TheaterEventRewardDialogMediator>().Close();
        Client.RunUntil(() => !windows.HasOpenDialog(DialogConstants.ScrollAquaticReward));

        void Press<T>() where T : Component => Client.Stage.Scenes.FindAll<T>().SelectMany(part => part.Node.GetAllInChildren<Button>())
            .FirstOrDefault(button => button.Node.Name is "skipButton" or "buyButton" && button.IsInteractable)?.Click();
    }
}
