/*
 * Plays the theater event from its start window to its prizes, mixing real clicks with commands
 * run directly. The tests share a mayor, who holds the client and the world, and reach the
 * client's data through properties that look it up on each use. Stars are the EVENT_PAYBACK
 * resource and tokens the EVENT_CURRENCY that pays for chests. OpenDearestChest is the common
 * step: it needs the main window to be open and closes the reward window again, so it can be
 * called in a loop.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Events.Theater;
using Tessary.Client.Game.Events.Theater.Progress;
using Tessary.Client.Game.Hud.Events;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Players;
using Tessary.World;

namespace Tessary.Client.Tests.Game;

/// <summary>A week in the theater, played through its windows against the real world.</summary>
public sealed class TheaterJourneyTests : IDisposable
{
    /// <summary>
    /// xUnit creates the class anew for each test, so every test starts with its own world and
    /// Dispose ends it.
    /// </summary>
    private readonly Mayor mayor = new(StartingWorld.Advanced);

    /// <summary>
    /// Looked up on each use and not kept in a field, as are the providers below, so code that runs
    /// after a restart asks the client again.
    /// </summary>
    private TestClient Client => mayor.Client;

    private IDialogModelDataProvider Windows => Client.Get<IDialogModelDataProvider>();

    private ICurrencyEventGrandPrizeDataProvider Prizes => Client.Get<ICurrencyEventGrandPrizeDataProvider>();

    public void Dispose() => mayor.Dispose();

    [Fact]
    public void Chests_light_stars_until_they_win_the_prize_which_is_still_won_after_a_restart()
    {
        Client.RunUntil(() => Windows.HasOpenDialog(DialogConstants.TheaterZodiacStart));
        Client.RunUntil(() => Client.Get<ICurrencyEventDataProvider>().IsEventActive());
        // The greeting and start windows are closed first, so that later checks for open windows
        // see only what the test itself brings up.
        Client.Get<CloseAllDialogsCommand>().Execute();
        Client.RunUntil(() => !Windows.HasOpenDialogs);
        var packs = Client.Get<ICurrencyEventDataProvider>().GetCurrencyOptions();
        // Buys the last pack on offer and waits for an exact balance. 745 is the whole amount held
        // after the purchase, not the gain.
        Client.Get<OpenChestCommand>().Execute(packs[^1]);
        Client.RunUntil(() => mayor.Has(ResourceType.EVENT_CURRENCY) == 745);

        Client.Get<OpenDialogCommand>().Execute(DialogConstants.TheaterZodiacMain);
        Client.Host.RunFor(1);
        while (Prizes.GetCollectedGrandPrizeCount() == 0)
            OpenDearestChest();

        Client.RunUntil(() => Windows.HasOpenDialog(DialogConstants.TheaterCurrencyEventRewardGrandPrize));
        Client.Find<CurrencyEventGrandPrizeRewardContent>().Close();
        // The bar has to catch up with the balance before the numbers are noted, since they are
        // compared after the restart.
        Client.RunUntil(() => Client.Find<TheaterEventProgressBar>().Progress == mayor.Has(ResourceType.EVENT_PAYBACK));
        var (tokens, stars) = (mayor.Has(ResourceType.EVENT_CURRENCY), mayor.Has(ResourceType.EVENT_PAYBACK));
        Client.Restart();
        mayor.Player.Reach(GameStateId.City);

        Assert.Equal((tokens, stars), (mayor.Has(ResourceType.EVENT_CURRENCY), mayor.Has(ResourceType.EVENT_PAYBACK)));
        // The count of prizes is awaited, because reaching the city does not show that the event's
        // data has arrived too.
        Client.RunUntil(() => Prizes.GetCollectedGrandPrizeCount() == 1);
        Assert.Empty(Client.Problems);
    }

    [Fact]
    public void An_event_that_ends_while_it_is_looked_at_leads_back_to_the_city()
    {
        Client.RunUntil(() => Client.Get<ICurrencyEventDataProvider>().IsEventActive());
        Client.Get<OpenDialogCommand>().Execute(DialogConstants.TheaterZodiacMain);
        Client.RunUntil(() => Windows.HasOpenDialog(DialogConstants.TheaterZodiacMain));
        // The teaser and the shop are both asked for on top of the main window, so several windows
        // of the event are in play when its time runs out.
        Client.Get<OpenGrandPrizeTeaserCommand>().Execute();
        Client.Get<OpenDialogCommand>().Execute(DialogConstants.TheaterZodiacShop);
        Client.RunUntil(() => Windows.HasOpenDialog(DialogConstants.EventGrandPrizeTeaser));

        mayor.Wait(7 * 86_400);

        // Windows whose dialog is in the group NONE may stay open. TrueForAll also holds for an
        // empty list, so no window at all is accepted too.
        Client.RunUntil(() => Windows.GetOpenDialogs().TrueForAll(open => open.Dialog.Group == DialogGroup.NONE));
        Client.RunUntil(() => !Client.Stage.Scenes.FindAll<CurrencyEventButtonMediator>().Any());
    }

    [Fact]
    public void The_track_of_prizes_moves_on_after_the_window_of_the_third()
    {
        mayor.Grant(ResourceType.EVENT_CURRENCY, 3000);
        Client.RunUntil(() => Client.Get<ICurrencyEventDataProvider>().IsEventActive());
        Client.Get<OpenDialogCommand>().Execute(DialogConstants.TheaterZodiacMain);
        Client.Host.RunFor(1);
        // The count of prizes is a running total: round 2 opens chests until it reads 2. The prize
        // window is closed in each round, or the next round's wait could be met by the window of
        // the last one.
        for (var won = 1; won <= 3; won++)
        {
            while (Prizes.GetCollectedGrandPrizeCount() < won)
                OpenDearestChest();
            Client.RunUntil(() => Windows.HasOpenDialog(DialogConstants.TheaterCurrencyEventRewardGrandPrize));
            Client.Find<CurrencyEventGrandPrizeRewardContent>().Close();
        }

        var track = Client.Find<TheaterEventGrandPrizeMediator>().Node.Get<Animator>()!;
        // The order of the two waits matters. Waiting alone could be met before the track has
        // begun to move, so the movement must be seen first and then its end.
        Client.RunUntil(() => track.IsIn("GrandPrizeProgression"));
        Client.RunUntil(() => track.IsIn("Waiting"));

        var slots = Client.Stage.Scenes.FindAll<TheaterEventGrandPrizeView>().Where(slot => slot.Node.IsActiveInHierarchy);
        Assert.Equal(["Collected", "Collected", "Active"], slots.Select(slot => slot.Node.Get<Animator>()!.StateName));
        Assert.Empty(Client.Problems);
    }

    [Fact]
    public void A_chest_that_pays_a_whole_prize_at_once_is_seen_to_win_it()
    {
        mayor.AwaitEvent();
        // Four days and 100 seconds, 345,700 seconds in all, bring the event to a time at which
        // the double payback offer is active, as the assertion below confirms.
        mayor.Wait(4 * 86_400 + 100);
        mayor.CloseGreetings();
        Assert.True(Client.Get<ICurrencyEventDataProvider>().IsDoublePaybackOfferActive());
        mayor.Grant(ResourceType.EVENT_CURRENCY, 200);
        mayor.Grant(ResourceType.EVENT_PAYBACK, 6);
        // The offer is written straight into the world, so the client must be told to fetch the
        // rotation before the window opens. Otherwise it could show the chests it already knew.
        Client.World.Visit(mayor.Get<IOwnPlayerModelDataProvider>().Id, turn => turn.City.EventPlay.Offer = [0, 1, 4]);
        Client.Get<UpdateChestRotationCommand>().Execute(Client.Get<ICurrencyEventDataProvider>().GetActiveEvent()!);
        Client.Host.RunFor(1);
        Client.Get<OpenDialogCommand>().Execute(DialogConstants.TheaterZodiacMain);
        Client.Host.RunFor(1);

        OpenDearestChest();

        // The balance equals the 6 stars granted above although a prize was won. With none held
        // before the grant, the chest paid exactly as many stars as the prize took.
        Assert.Equal(6, mayor.Has(ResourceType.EVENT_PAYBACK));
        Client.RunUntil(() => Windows.HasOpenDialog(DialogConstants.TheaterCurrencyEventRewardGrandPrize));
    }

    /// <summary>
    /// Takes the last chest view in scene order as the dearest and clicks its buy button, then
    /// waits for the reward window, gives it half a second and closes it. With no chest in the
    /// scene the index throws.
    /// </summary>
    private void OpenDearestChest()
    {
        var views = Client.Stage.Scenes.FindAll<RotatingEventChestView>().ToList();
        var button = views[^1].Node.GetAllInChildren<Button>().First(each => each.Node.Name == "buyButton");
        mayor.Player.Click(button);
        Client.RunUntil(() => Windows.HasOpenDialog(DialogConstants.TheaterZodiacReward));
        Client.Host.RunFor(0.5);
        Client.Find<TheaterEventRewardDialogMediator>().Close();
    }
}
