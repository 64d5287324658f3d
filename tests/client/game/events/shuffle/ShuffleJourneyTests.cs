/*
 * Plays the shuffle event through its board of packages, partly by clicks and partly by commands,
 * against the world of a Mayor. A board goes through a cycle: it is shuffled, its hidden packages
 * are opened, and it is then made ready to be shuffled again. OpenBoard has to come first in each
 * test, as it waits for the event and for the packages to be known. The tests then compare what
 * the client believes about the board with what the world holds, also after refusals, a restart
 * and random moves.
 */
using Tessary.Api.Records;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Events.Shuffle;
using Tessary.Client.Game.Events.Tutorial;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Social.Players;
using Tessary.World;
using ShuffleEvents = Tessary.World.Features.ShuffleEvents;

namespace Tessary.Client.Tests.Game;

/// <summary>The board of packages, played through its window against the real world.</summary>
public sealed class ShuffleJourneyTests : IDisposable
{
    private readonly Mayor mayor = new(StartingWorld.Advanced, firstEvent: "shuffle_garden");

    private TestClient Client => mayor.Client;

    private IShuffleEventDataProvider Board => Client.Get<IShuffleEventDataProvider>();

    /// <summary>
    /// Looked up anew on each access, and null when no package is hidden, either because the board
    /// awaits its shuffle or because there is nothing left to open.
    /// </summary>
    private ShuffleEventPackage? Closed =>
        Board.ShuffleEventPackages.FirstOrDefault(package => package.State == ShuffleEventPackageState.HIDDEN);

    public void Dispose() => mayor.Dispose();

    [Fact]
    public void Packages_are_shuffled_and_opened_until_they_win_a_prize_which_is_still_won_after_a_restart()
    {
        OpenBoard();
        Client.Get<OpenChestCommand>().Execute(Client.Get<ICurrencyEventDataProvider>().GetCurrencyOptions()[^1]);
        Client.RunUntil(() => mayor.Has(ResourceType.EVENT_CURRENCY) > 500);
        var prizes = Client.Get<ICurrencyEventGrandPrizeDataProvider>();
        while (prizes.GetCollectedGrandPrizeCount() == 0)
        {
            // One step of the cycle per round: shuffle if possible, else open a hidden package,
            // else ask for a new board. The order matters, since a board that can be shuffled has
            // no package to open yet.
            if (Board.CanShuffle)
                Click<ShuffleEventContentMediator>("shuffleButton", () => !Board.CanShuffle && Closed is not null);
            else if (Closed is { } package)
                OpenPackage(package);
            else
                Click<ShuffleEventShuffleButtonMediator>("button", () => Board.CanShuffle);
        }

        var payback = mayor.Has(ResourceType.EVENT_PAYBACK);
        // Kept as text, so that it can be compared with the board that the restarted client gets
        // from the world.
        var board = Text();
        Client.Restart();
        mayor.Player.Reach(GameStateId.City);
        OpenBoard();

        Assert.Equal((1, payback, board), (prizes.GetCollectedGrandPrizeCount(), mayor.Has(ResourceType.EVENT_PAYBACK), Text()));
        Assert.True(Client.Problems.Count == 0, string.Join("\n", Client.Problems));
    }

    [Fact]
    public void Rewards_that_come_together_are_closed_one_after_the_other_by_the_back_key()
    {
        OpenBoard();
        var found = new ReceiveResourceReward(new Resource(ResourceType.MONEY, 4));
        // Both dialogs are asked for before the client runs on, so the second arrives while the
        // first is still to be closed.
        for (var i = 0; i < 2; i++)
        {
            Client.Get<OpenDialogCommand>().Execute(
                DialogConstants.ShuffleGardenOpenAndCollectReward,
                new OpenAndCollectEventRewardDialogParams(null, new ChestRewardGroup([found], [])),
                DialogConstants.ShuffleGardenOpenAndCollectRewardContent);
        }

        Client.Host.RunFor(2);

        for (var i = 0; i < 2; i++)
        {
            Client.Host.PressKey(Key.Escape);
            Client.Host.RunFor(1);
        }

        // Two presses must close just the two rewards. A press that closed both at once would let
        // the next one close the board as well.
        Assert.Same(DialogConstants.ShuffleGardenMain, Client.Get<IDialogModelDataProvider>().CurrentOpenedDialog?.Dialog);
    }

    [Fact]
    public void A_power_works_on_a_shuffled_board_and_must_then_be_charged_anew()
    {
        OpenBoard();
        mayor.Grant(ResourceType.GetExistingResourceType("shuffle_reveal_charge")!, 5);
        // The power needs hidden packages to work on, so the board is shuffled before it is used.
        Click<ShuffleEventContentMediator>("shuffleButton", () => !Board.CanShuffle && Closed is not null);
        Click<ShuffleEventChargedSpecialMediator>(
            "activatePowerButton", () => Board.ShuffleEventPackages.Any(package => package.IsRevealed()));

        // The charge of 5 granted above is used up by one activation.
        Assert.StartsWith("0/5", Client.Find<ShuffleEventChargedSpecialMediator>().Node.Read());
        Assert.Empty(Client.Problems);
    }

    [Fact]
    public void A_power_that_would_do_nothing_is_grey_and_stays_charged_and_a_click_tells_why()
    {
        OpenBoard();
        var star = ResourceType.GetExistingResourceType("shuffle_double_charge")!;
        mayor.Grant(star, 7);
        Click<ShuffleEventContentMediator>("shuffleButton", () => !Board.CanShuffle && Closed is not null);
        var button = Client.Stage.Scenes.FindAll<ShuffleEventChargedSpecialMediator>().Last().Node.Named("activatePowerButton");
        Assert.False(button.Named("shade").ActiveSelf);
        // Doubles the board in the world behind the client's back and then tells the client, so
        // the shade has to come from the news and not from a click.
        Client.World.Visit(mayor.Get<IOwnPlayerModelDataProvider>().Id, turn =>
        {
            turn.City.ShuffleBoard.IsDouble = true;
            ShuffleEvents.Tell(turn);
        });
        Client.RunUntil(() => button.Named("shade").ActiveSelf);
        Client.Snap("power-grey");

        // The button still takes clicks while shaded; the click brings up the reason instead of
        // using the power. The 7 charges at the end prove that nothing was spent.
        mayor.Player.Click(button.GetAllInChildren<Button>().First());
        Client.RunUntil(() => Client.Stage.Scenes.FindAll<Text>().Any(text => text.Text.Contains("doubled already")));
        Client.Host.RunFor(1);
        Client.Snap("power-why");

        Assert.Equal(7, mayor.Has(star));
    }

    [Fact]
    public void Whatever_is_tried_the_client_has_the_worlds_board()
    {
        OpenBoard();
        // A fixed seed gives the same sequence of choices, so a failing run can be repeated.
        var (chance, events) = (new Random(TestClient.Seed), Client.Get<ICurrencyEventDataProvider>());
        string[] chests = ["board", "exchange", "special_package_reveal", "special_package_double_reward"];
        for (var move = 0; move < 150; move++)
        {
            // Currency is topped up below 30. Otherwise a quarter of the moves shuffle, a quarter
            // of the rest (3 in 16) open a chest, and the remaining 9 in 16 open a package. The
            // choice ignores what the board allows, so many moves come at the wrong time.
            if (mayor.Has(ResourceType.EVENT_CURRENCY) < 30)
                Client.Get<OpenChestCommand>().Execute(events.GetCurrencyOptions()[^1]);
            else if (chance.Next(4) == 0)
                Client.Get<ShuffleEventDoShuffleCommand>().Execute();
            else if (chance.Next(4) == 0)
                Client.Get<OpenCurrencyEventChestCommand>().Execute(Chest(chests[chance.Next(chests.Length)]));
            else
                Client.Get<OpenShufflePackageCommand>().Execute(chance.Next(-1, 10));
            // Waits for the answer to the last move. The half second after it comes only one time
            // in three, so moves also follow each other closely.
            Client.RunUntil(() => !Board.GetIsPackageBeingOpened() && !events.IsWaitingForChestToOpen());
            if (chance.Next(3) == 0)
                Client.Host.RunFor(0.5);
            CloseWindowsAbove();
        }

        Client.Host.RunFor(1);
        // The text is taken before the overview is requested again. If the client had drifted from
        // the world during the moves, the fresh answer would change it.
        var known = Text();
        Client.Get<GetShuffleEventOverviewCommand>().Execute();
        Client.Host.RunFor(1);
        Assert.Equal(known, Text());
        // The board must not be stuck: it can be shuffled, or at least one package has left the
        // preview.
        Assert.True(
            Board.CanShuffle || Board.ShuffleEventPackages.Any(package => package.State != ShuffleEventPackageState.PREVIEW));

        ChestConfig Chest(string kind) => Client.Get<IChestsDataProvider>().GetChest($"shuffle_garden_{kind}")!;
    }

    [Fact]
    public void A_refused_opening_or_shuffle_leaves_the_board_as_the_world_has_it()
    {
        OpenBoard();
        mayor.Faults.Refuse("ShuffleEventService.shuffle", new ExceptionVO { code = 1, message = "Not now" });
        Client.Get<ShuffleEventDoShuffleCommand>().Execute();
        Client.Host.RunFor(2);
        // The refused shuffle must leave the board ready, which the same command then proves by
        // going through.
        Assert.True(Board.CanShuffle);

        Client.Get<ShuffleEventDoShuffleCommand>().Execute();
        Client.RunUntil(() => Closed is not null);
        mayor.Faults.Refuse("ShuffleEventService.openPackage", new ExceptionVO { code = 1, message = "Not now" });
        Client.Get<OpenShufflePackageCommand>().Execute(0);
        // The opening is marked as soon as the command is given, before an answer can be awaited.
        // The refusal has to clear that mark, or the next line would wait in vain.
        Assert.True(Board.GetIsPackageBeingOpened());
        Client.RunUntil(() => !Board.GetIsPackageBeingOpened());
        Assert.NotNull(Closed);
    }

    private void OpenBoard()
    {
        mayor.AwaitEvent();
        Client.Get<OpenDialogCommand>().Execute(DialogConstants.ShuffleGardenMain);
        Client.RunUntil(() => Board.ShuffleEventPackages.Count > 0);
        Client.Host.RunFor(1);
    }

    /// <summary>
    /// Taps the package until its open button shows, presses it, and closes what the reward brings
    /// up. The views are taken to be in the order of the package indexes.
    /// </summary>
    private void OpenPackage(ShuffleEventPackage package)
    {
        var view = Client.Stage.Scenes.FindAll<ShuffleEventPackageMediator>().ElementAt(package.Index).Node;
        Client.RunUntil(() =>
        {
            // A hint may come up at any time, and takes the tap.
            if (Client.Find<EventTutorial>().Node.Find("tutorialOverlay") is { ActiveSelf: true } overlay)
                Client.Host.Tap(overlay);
            else if (!HasOpenButton())
                Client.Host.Tap(view);
            return HasOpenButton();
        });
        Client.Host.Tap(OpenButtons().Single().Node);
        Client.RunUntil(() => mayor.Player.Window?.Dialog != DialogConstants.ShuffleGardenMain);
        Client.Host.RunFor(0.5);
        CloseWindowsAbove();
        // The list may have been replaced or have become shorter by now. A missing entry gives
        // null, which also differs from HIDDEN and ends the wait.
        Client.RunUntil(
            () => Board.ShuffleEventPackages.ElementAtOrDefault(package.Index)?.State != ShuffleEventPackageState.HIDDEN);

        bool HasOpenButton() => OpenButtons().Any();
        IEnumerable<Button> OpenButtons() =>
            view.GetAllInChildren<Button>().Where(each => each.Node.Name == "functionalOpenPackageButton");
    }

    /// <summary>
    /// Reads the top window anew in each round, so rewards that lie on one another are closed in
    /// turn. It stops at the board, or when no window is open.
    /// </summary>
    private void CloseWindowsAbove()
    {
        while (mayor.Player.Window is { } window && window.Dialog != DialogConstants.ShuffleGardenMain)
        {
            Client.Get<CloseDialogCommand>().Execute(window);
            Client.Host.RunFor(0.5);
        }
    }

    /// <summary>
    /// The condition should describe the effect of the click, since it is what holds the test back
    /// until the world has answered.
    /// </summary>
    private void Click<T>(string name, Func<bool> condition) where T : Component
    {
        var button = Client.Find<T>().Node.GetAllInChildren<Button>().First(each => each.Node.Name == name);
        mayor.Player.Click(button);
        Client.RunUntil(condition);
        Client.Host.RunFor(1);
    }

    /// <summary>
    /// Sums up the board in order, one word per package made of its state and, where known, the
    /// subtype of its reward. A package without a reward gives the state alone, such as HIDDEN.
    /// </summary>
    private string Text() =>
        string.Join(' ', Board.ShuffleEventPackages.Select(package => $"{package.State}{package.Reward?.SubType}"));
}
