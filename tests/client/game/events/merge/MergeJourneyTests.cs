using Tessary.Client.Core.Accounts;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Merge;
using Tessary.Client.Game.Events.Theater;
using Tessary.Client.Game.Events.Tutorial;
using Tessary.Client.Game.Resources;
using Tessary.World;
using Tessary.World.Features;

namespace Tessary.Client.Tests.Game;

/// <summary>The merge board under a real mouse, against the real world.</summary>
public sealed class MergeJourneyTests : IDisposable
{
    private readonly Mayor mayor = new(StartingWorld.Advanced, firstEvent: "merge_dwarvengame");

    private TestClient Client => mayor.Client;

    private IMergeBoardModelDataProvider Board => Client.Get<IMergeBoardModelDataProvider>();

    private IDialogModelDataProvider Windows => Client.Get<IDialogModelDataProvider>();

    private MergeGameState State => Client.Get<IMergeGameViewModelDataProvider>().GetCurrentState();

    public void Dispose() => mayor.Dispose();

    [Fact]
    public void Pieces_are_made_merged_and_traded_and_what_that_gained_is_there_after_a_restart()
    {
        OpenBoard();
        var coins = mayor.Has(ResourceType.EVENT_CURRENCY);
        foreach (var generator in Client.Stage.Scenes.FindAll<MergeGeneratorView>().ToList())
            Client.Host.Click(Button(generator, "generateButton"));
        Assert.Equal(coins - 3 * MergeTheme.GeneratorPrice, mayor.Has(ResourceType.EVENT_CURRENCY));
        Assert.Equal(3, Board.GetCells().Values.Count(cell => cell.IsPlaceholder));
        Client.RunUntil(() => State == MergeGameState.Idle);
        Assert.Equal(9, Board.GetCells().Count);
        Client.Snap("merge");

        Drag(11, 19);
        Assert.Equal("gem_2", Board.GetCellAtPosition(19)?.Content);
        Drag(19, 40);
        Assert.Equal((null, "gem_2"), (Board.GetCellAtPosition(19), Board.GetCellAtPosition(40)?.Content));
        Client.Host.Drag(Place(30), Client.Find<BinView>().Node.WorldRect.Center);
        AwaitAnswer();
        Assert.Null(Board.GetCellAtPosition(30));

        var order = Client.Stage.Scenes.FindAll<MergeGameOrderView>()
            .First(view => Button(view, "completeButton").IsActiveAndEnabled);
        Client.Host.Click(Button(order, "completeButton"));
        Client.RunUntil(() => Windows.HasOpenDialog(DialogConstants.MergeDwarvenGameReward));
        Client.Host.RunFor(0.5);
        Client.Find<TheaterEventRewardDialogMediator>().Close();
        Client.RunUntil(() => !Client.Find<MergeGameMediator>().IsAnimating);
        var (pieces, toasts) = (Pieces(), mayor.Has(ResourceType.EVENT_PAYBACK));
        Assert.Equal(1, toasts);

        Client.Restart();
        mayor.Player.Reach(GameStateId.City);
        OpenBoard();
        Assert.Equal(pieces, Pieces());
        Assert.Equal(toasts, mayor.Has(ResourceType.EVENT_PAYBACK));
        Assert.True(Client.Problems.Count == 0, string.Join("\n", Client.Problems));
    }

    [Fact]
    public void Wild_dragging_leaves_client_and_world_with_the_same_board_and_the_game_goes_on()
    {
        OpenBoard();
        var chance = new Random(TestClient.Seed);
        for (var i = 0; i < 150; i++)
        {
            var (from, to) = (chance.Next(1, 41), chance.Next(1, 41));
            Client.Host.Drag(Place(from), Place(to) + new Vector2(chance.Next(-60, 60)), frames: 3);
            if (i % 10 == 0)
                Client.Get<RequestMoveCellFromToCommand>().Execute(chance.Next(-2, 44), chance.Next(-2, 44));
            if (chance.Next(4) == 0)
                AwaitAnswer();
        }

        AwaitAnswer();
        var known = Pieces();
        Client.Get<RequestMergeEventOverviewCommand>().Execute();
        Client.Host.RunFor(1);

        Assert.Equal(known, Pieces());
        Assert.Equal(MergeGameState.Idle, State);
        Assert.Equal(Board.GetCells().Count, Client.Stage.Scenes.FindAll<MergeCellView>().Count());
    }

    [Fact]
    public void A_board_that_arrives_while_a_piece_is_held_puts_it_back_and_lets_all_be_taken_again()
    {
        OpenBoard();
        Client.Host.Press(Place(11));
        Client.Host.Move(Place(12));
        Client.Host.Move(Place(13));
        Assert.Equal(MergeGameState.Dragging, State);

        Client.Get<RequestMergeEventOverviewCommand>().Execute();
        Client.RunUntil(() => State == MergeGameState.Idle);
        Client.Host.Release();
        Client.Host.RunFor(0.5);
        Assert.Equal("gem_1", Board.GetCellAtPosition(11)?.Content);
        Drag(11, 12);

        Assert.Equal("gem_1", Board.GetCellAtPosition(12)?.Content);
        Assert.True(Client.Problems.Count == 0, string.Join("\n", Client.Problems));
    }

    [Fact]
    public void A_piece_held_over_the_bin_or_another_piece_goes_back_if_the_player_turns_to_another_program()
    {
        OpenBoard();
        var pieces = Pieces();
        foreach (var place in (Vector2[])[Client.Find<BinView>().Node.WorldRect.Center, Place(19)])
        {
            Client.Host.Press(Place(11));
            Client.Host.Move(Place(12));
            Client.Host.Move(place);
            Assert.Equal(MergeGameState.Dragging, State);
            Client.Host.Input.FeedCancel();
            Client.Host.RunFor(1);
            Assert.Equal(MergeGameState.Idle, State);
        }

        Client.Get<RequestMergeEventOverviewCommand>().Execute();
        Client.Host.RunFor(1);
        Assert.Equal(pieces, Pieces());
    }

    [Fact]
    public void A_logout_takes_back_what_is_under_way_while_the_event_is_still_known()
    {
        OpenBoard();
        mayor.Faults.DropReply("MergeEventService.generate");
        Client.Host.Click(Button(Client.Find<MergeGeneratorView>(), "generateButton"));
        Client.RunUntil(() => mayor.Faults.Seen("MergeEventService.generate") > 0);

        Client.Get<ManualLogoutCommand>().Execute();
        mayor.Player.Reach(GameStateId.Login);

        Assert.Empty(Board.GetCells());
        Assert.True(Client.Problems.Count == 0, string.Join("\n", Client.Problems));
    }

    [Fact]
    public void A_board_whose_answer_was_lost_is_asked_for_again()
    {
        const string Overview = "MergeEventService.getOverview";
        OpenBoard();
        var asked = mayor.Faults.Seen(Overview);
        mayor.Faults.Refuse(Overview, 500);
        Client.Get<RequestMergeEventOverviewCommand>().Execute();
        Client.RunUntil(() => Windows.HasOpenDialog(DialogConstants.RetryErrorPopup));

        Client.Get<RequestMergeEventOverviewCommand>().Execute();

        Client.RunUntil(() => mayor.Faults.Seen(Overview) == asked + 2);
    }

    [Fact]
    public void Nobody_orders_anything_until_the_world_says_so()
    {
        Client.RunUntil(() => Client.Get<ICurrencyEventDataProvider>().IsEventActive());
        Client.Get<CloseAllDialogsCommand>().Execute();
        var overview = Client.World.Faults.Hold("MergeEventService.getOverview");
        Client.Restart();
        mayor.Player.Reach(GameStateId.City);
        Client.RunUntil(() => Client.Get<ICurrencyEventDataProvider>().IsEventActive());
        Client.Get<CloseAllDialogsCommand>().Execute();
        Client.RunUntil(() => !Windows.HasOpenDialogs);
        Client.Get<OpenDialogCommand>().Execute(DialogConstants.MergeDwarvenGameMain);
        Client.RunUntil(() => Client.Stage.Scenes.FindAll<MergeGameOrderMediator>().Any());
        Client.Host.RunFrames(5);
        Assert.Empty(Client.Stage.Scenes.FindAll<MergeGameOrderView>());

        overview.Release();

        Client.RunUntil(() => Client.Stage.Scenes.FindAll<MergeGameOrderView>().Any());
    }

    [Fact]
    public void The_windows_of_an_event_that_has_ended_keep_their_pictures_until_they_are_closed()
    {
        OpenBoard();
        var (pieces, guests) = (Client.Get<IMergeEventSpriteResolver>(), Client.Get<ITheaterEventChestImagesProvider>());
        Client.Host.Clock.Advance(TimeSpan.FromDays(7.5));
        Client.RunUntil(() => !Client.Get<ICurrencyEventDataProvider>().IsEventActive());

        Assert.Equal("gem_1", pieces.GetMergeableSprite("gem_1")?.Name);
        Assert.Equal("trader_0", guests.GetChestImage(null)?.Name);
        Assert.True(Client.Problems.Count == 0, string.Join("\n", Client.Problems));
    }

    private static ButtonComponent Button(Component owner, string name) =>
        owner.Node.GetAllInChildren<ButtonComponent>(includeInactive: true).First(button => button.Node.Name == name);

    private void OpenBoard()
    {
        Client.RunUntil(() => Client.Get<ICurrencyEventDataProvider>().IsEventActive());
        Client.Get<CloseAllDialogsCommand>().Execute();
        Client.RunUntil(() => !Windows.HasOpenDialogs);
        Client.Get<OpenDialogCommand>().Execute(DialogConstants.MergeDwarvenGameMain);
        Client.RunUntil(() => Board.GetCells().Count > 0 && Client.Stage.Scenes.FindAll<MergeCellView>().Any());
        Client.Host.RunFor(1);
        while (Client.Find<EventTutorial>().Node.Find("tutorialOverlay") is { ActiveSelf: true } overlay)
        {
            Client.Host.Tap(overlay);
            Client.Host.RunFor(1);
        }
    }

    private Dictionary<int, string?> Pieces() =>
        Board.GetCells().OrderBy(cell => cell.Key).ToDictionary(cell => cell.Key, cell => cell.Value.Content);

    private Vector2 Place(int position) => Client.Find<MergeGridView>().GetPosition(position);

    private void Drag(int from, int to)
    {
        Client.Host.Drag(Place(from), Place(to));
        AwaitAnswer();
    }

    private void AwaitAnswer()
    {
        Client.RunUntil(() => State == MergeGameState.Idle);
        Client.Host.RunFor(0.2);
    }
}
