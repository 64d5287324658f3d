/*
 * Plays the pass of a scrolling event by clicking through the windows of a client that a Mayor
 * runs against its world. Each test starts with EnterEvent, which waits for the event, clears the
 * screen and opens a chest for the currency. After that a click or command alternates with
 * RunUntil or RunFor, which let the client go on until the providers show the result. The mayor is
 * the shared state, and xUnit builds a new instance of the class, and so a new mayor, for each
 * test.
 */
using Tessary.Api.Records;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Events.Journeys;
using Tessary.Client.Game.Events.Leagues;
using Tessary.Client.Game.Events.RoyalPass;
using Tessary.Client.Game.Events.Theater;
using Tessary.Client.Game.Resources;
using Tessary.World;

namespace Tessary.Client.Tests.Game;

/// <summary>The turtle's dive to the reef, played through its windows against the real world.</summary>
public sealed class RoyalPassJourneyTests : IDisposable
{
    private readonly Mayor mayor = new(StartingWorld.Advanced, firstEvent: "scroll_aquatic");

    private TestClient Client => mayor.Client;

    private ICurrencyEventDataProvider Event => Client.Get<ICurrencyEventDataProvider>();

    /// <summary>
    /// Asked for anew on each access, so loops and waits see the present progress. It counts on an
    /// event with a pass being there, which is why EnterEvent has to come first.
    /// </summary>
    private IRoyalPassProgressEventProperty Pass => Event.GetRoyalPassProgressProperty()!;

    private IDialogModelDataProvider Windows => Client.Get<IDialogModelDataProvider>();

    public void Dispose() => mayor.Dispose();

    [Fact]
    public void The_turtle_dives_from_chest_to_chest_and_starts_anew_once_it_has_reached_the_shell()
    {
        EnterEvent();
        var league = Client.Get<IEventLeagueDataProvider>().GetCurrentEventLeague();
        Client.Get<OpenDialogCommand>().Execute(DialogConstants.ScrollAquaticMain);
        Client.Host.RunFor(2);
        // The index before a chest is opened. It changes when the next prize comes within reach,
        // and that ends the loop, however many chests it takes.
        var reached = Pass.NextReachableRewardIndex;
        while (Pass.NextReachableRewardIndex == reached)
            OpenFurthestChest();

        Client.Host.RunFor(10);
        // Passes only with a total of exactly 12, so the payback of the chests opened by the loop
        // has to add up the same way on each run.
        Assert.Equal(2, Event.GetTotalAccumulatedPaybackCurrency() - 10);
        Assert.True(Client.Find<ScrollingBackgroundAvatarSkeletalAnimator>().Node.LocalPosition.Length() < 1);
        Assert.NotEqual(league, Client.Get<IEventLeagueDataProvider>().GetCurrentEventLeague());
        Assert.Empty(Client.Problems);
    }

    [Fact]
    public void A_prize_is_claimed_then_the_pass_is_bought_and_everything_else_claimed_at_once()
    {
        EnterEvent();
        Client.Get<OpenDialogCommand>().Execute(DialogConstants.RoyalPassOverview);
        Client.Host.RunFor(2);

        Press(Claimable().First());
        Client.RunUntil(() => Pass.CurrentGrandPrizeIndex == 1);
        CloseTopWindow(DialogConstants.EventThemedRewardScreen);

        // Noted after the first prize and right before the purchase, so that the difference of 750
        // is the price alone.
        var diamonds = mayor.Has(ResourceType.PREMIUM);
        Press(Client.Find<RoyalPassButtonMediator>().Node.GetInChildren<ButtonComponent>()!);
        Client.RunUntil(() => Windows.HasOpenDialog(DialogConstants.BuyWithPremiumConfirmation));
        Client.Host.RunFor(0.5);
        Press(Client.Stage.Scenes.FindAll<ButtonComponent>().First(button => button.Node.Name == "acceptButton"));
        Client.RunUntil(() => Pass.HasRoyalPass);
        Assert.Equal(diamonds - 750, mayor.Has(ResourceType.PREMIUM));
        CloseTopWindow(DialogConstants.RoyalPassBuyingReward);

        Press(Client.Stage.Scenes.FindAll<ButtonComponent>().First(button => button.Node.Name == "claimAllButton"));
        // Both have to hold: the first royal prize is counted as taken, and no further one is
        // waiting.
        Client.RunUntil(() => Pass is { CurrentRoyalPrizeIndex: 1, IsRoyalPrizeClaimable: false });
        Assert.Empty(Client.Problems);
    }

    [Fact]
    public void A_refused_claim_can_be_made_again()
    {
        EnterEvent();
        Client.Get<OpenDialogCommand>().Execute(DialogConstants.RoyalPassOverview);
        Client.Host.RunFor(2);
        // Set before the press, because the claim sent by that press is the one to be refused.
        mayor.Faults.Refuse("RoyalPassService.claimNextGrandPrize", new ExceptionVO { code = 1, message = "Not now" });

        Press(Claimable().First());
        // Right after the press no claim button is active, which keeps a second claim from going
        // out while the first is under way.
        Assert.Empty(Claimable());

        Client.RunUntil(() => Claimable().Any());
        Assert.Equal(0, Pass.CurrentGrandPrizeIndex);
    }

    /// <summary>
    /// Searches the scene anew on each call, so a wait sees buttons come and go. Inactive buttons
    /// are left out, and a claim under way therefore shows as an empty result.
    /// </summary>
    private IEnumerable<ButtonComponent> Claimable() => Client.Stage.Scenes.FindAll<ButtonComponent>()
        .Where(button => button is { IsButtonActive: true, Node.Name: "claimButton" });

    private void Press(ButtonComponent button) => mayor.Player.Click(button.Button);

    /// <summary>
    /// Leaves the client with no dialog open and 745 of the event currency, from the last option on
    /// offer. The wait is for equality, so a chest with another content would never meet it.
    /// </summary>
    private void EnterEvent()
    {
        Client.RunUntil(() => Event.IsEventActive());
        Client.Get<CloseAllDialogsCommand>().Execute();
        Client.RunUntil(() => !Windows.HasOpenDialogs);
        Client.Get<OpenChestCommand>().Execute(Event.GetCurrencyOptions()[^1]);
        Client.RunUntil(() => mayor.Has(ResourceType.EVENT_CURRENCY) == 745);
    }

    /// <summary>
    /// The command names no dialog and closes the current one, so the awaited dialog has to be on
    /// top. Waiting until it is gone leaves the window beneath free for the next press.
    /// </summary>
    private void CloseTopWindow(DialogBase dialog)
    {
        Client.RunUntil(() => Windows.HasOpenDialog(dialog));
        Client.Host.RunFor(0.5);
        Client.Get<CloseCurrentDialogCommand>().Execute();
        Client.RunUntil(() => !Windows.HasOpenDialog(dialog));
    }

    /// <summary>
    /// Chooses by the payback value of the chest and not by its place on the screen; among equals
    /// the first one found is taken. The reward dialog is closed here, so the loop can call this
    /// again at once.
    /// </summary>
    private void OpenFurthestChest()
    {
        var chest = Client.Stage.Scenes.FindAll<ScrollingEventChestView>()
            .MaxBy(view => Event.GetEventChestPaybackRewardById(view.ChestConfig!.Id)!.Value)!;
        var button = chest.Node.GetAllInChildren<Button>().First(each => each.Node.Name == "buyButton");
        mayor.Player.Click(button);
        Client.RunUntil(() => Client.Stage.Scenes.FindAll<TheaterEventRewardDialogMediator>().Any());
        Client.Host.RunFor(0.5);
        Client.Find<TheaterEventRewardDialogMediator>().Close();
        Client.Host.RunFor(1);
    }
}
