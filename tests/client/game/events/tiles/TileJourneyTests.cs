/*
 * Plays the tile event, in which tools clear cells, rewards are picked up from cleared cells and
 * the board scrolls on. Tests prepare a state either by playing or by writing into the world,
 * after which they restart the client so that it loads the change. OpenBoard comes before any
 * move, because it loads the cells and clicks the tutorial away. Cells, Target and ViewOf are
 * worked out anew from the client's current board on each use, so a cell needed after a reload is
 * remembered by its coordinates.
 */
using Tessary.Api.Records;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Events.Theater;
using Tessary.Client.Game.Events.Theater.Progress;
using Tessary.Client.Game.Events.Tiles;
using Tessary.Client.Game.Events.Tutorial;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Players;
using Tessary.World;
using Tessary.World.Features;

namespace Tessary.Client.Tests.Game;

/// <summary>The board of hidden things, played through its window against the real world.</summary>
public sealed class TileJourneyTests : IDisposable
{
    /// <summary>
    /// The order counts: most tests dig with the first tool, and the long game uses the first one
    /// in this order that is in stock.
    /// </summary>
    private static readonly ResourceType[] Tools =
        [ResourceType.TILE_EVENT_TOOL_SINGLE, ResourceType.TILE_EVENT_TOOL_COLUMN, ResourceType.TILE_EVENT_TOOL_ADJACENT];

    private readonly Mayor mayor = new(StartingWorld.Advanced, firstEvent: "tile_amuni");

    private TestClient Client => mayor.Client;

    private ITileEventDataProvider Board => Client.Get<ITileEventDataProvider>();

    private ITileEventViewDataProvider View => Client.Get<ITileEventViewDataProvider>();

    /// <summary>
    /// Puts the columns in order of their key and strings their cells together, column after
    /// column. Target, Text and random picks all depend on this order.
    /// </summary>
    private IEnumerable<ITileEventCell> Cells =>
        Board.GetTiles().OrderBy(column => column.Key).SelectMany(column => column.Value);

    /// <summary>
    /// The last clearable cell lies in the furthest column that has one, so digging there drives
    /// the board onward. Last throws when no cell can be cleared.
    /// </summary>
    private ITileEventCell Target => Cells.Last(cell => cell is { IsActive: true, State: TileEventCellState.CLEARABLE });

    public void Dispose() => mayor.Dispose();

    [Fact]
    public void A_tool_is_dragged_to_a_tile_lights_up_what_it_clears_and_what_lies_there_is_picked_up()
    {
        OpenBoard();
        var (slot, cell) = (
            Client.Find<TileEventToolDragHandler>().Node, Cells.First(cell => cell is { IsActive: true, Reward: not null }));
        var tools = mayor.Has(Tools[0]);

        // A drag in steps: press, a short move of 40, then the move to the tile. The highlight is
        // read while the tool is still held, because the release is what uses it.
        Client.Host.Press(slot.WorldRect.Center);
        Client.Host.Move(slot.WorldRect.Center + new Vector2(0, 40));
        Client.Host.Move(ViewOf(cell).WorldRect.Center);
        Assert.Equal(TileEventHighlightState.Full, View.GetHighlightStateForCell(cell));
        Client.Host.Release();

        // The stock is counted only once the cell is clear, no use is pending and the tool has
        // been let go.
        Client.RunUntil(() => cell.State == TileEventCellState.CLEAR && !View.IsToolUsagePending);
        Client.RunUntil(() => View.CurrentTool is null);
        Assert.Equal(tools - 1, mayor.Has(Tools[0]));
        Client.Host.Click(ViewOf(cell));
        Client.RunUntil(() => cell.Reward is null);
        Assert.True(Client.Problems.Count == 0, string.Join("\n", Client.Problems));
    }

    [Fact]
    public void A_click_on_a_tool_explains_it_and_after_a_grand_prize_the_bar_leads_to_the_next()
    {
        mayor.AwaitEvent();
        mayor.Grant(ResourceType.EVENT_PAYBACK, 9);
        // With the 9 stars granted above, the 1 star lying in the cleared corner cell makes 10.
        // One prize already counts as won, so the claim below wins the next. The client learns of
        // this through the restart.
        Client.World.Visit(mayor.Get<IOwnPlayerModelDataProvider>().Id, turn =>
        {
            turn.City.EventPlay.PrizesWon = 1;
            var cell = turn.City.TileBoard.Columns[0][0];
            (cell.State, cell.Reward) = (TileCell.Clear, Reward.Of(EventChest.Payback, 1));
        });
        Client.Restart();
        mayor.Player.Reach(GameStateId.City);
        OpenBoard();
        Client.Host.Click(Client.Find<TileEventToolDragHandler>().Node);
        Client.RunUntil(() => mayor.Player.Reads("Drag it onto the dust"));

        Client.Get<ClaimTileEventRewardCommand>().Execute(Board.GetCellAt(0, 0)!);
        mayor.Player.See(DialogConstants.TheaterCurrencyEventRewardGrandPrize);
        Client.Find<CurrencyEventGrandPrizeRewardContent>().Close();

        // The claim uses up the stars: the bar must stand at 0 and count towards 12 for the prize
        // after it.
        Client.RunUntil(() => Client.Find<AbstractEventProgressMediator>().ProgressBar is { Progress: 0, MaxProgress: 12 });
    }

    [Fact]
    public void The_hint_to_buy_tools_waits_until_none_is_left_on_the_board_either()
    {
        mayor.AwaitEvent();
        Client.World.Visit(mayor.Get<IOwnPlayerModelDataProvider>().Id, turn =>
        {
            // Leaves one tool of the first kind in stock and one more on the board, in the corner
            // cell. All other rewards are removed, so that no further tool can turn up.
            foreach (var tool in TileTool.All)
                turn.City.Stock.Amounts[tool.Id] = tool == TileTool.All[0] ? 1 : 0;
            foreach (var cell in turn.City.TileBoard.Columns.SelectMany(column => column))
                cell.Reward = null;
            turn.City.TileBoard.Columns[0][0] =
                new TileCell { IsActive = true, Reward = Reward.Of(TileTool.All[0].Id, 1) };
        });
        Client.Restart();
        mayor.Player.Reach(GameStateId.City);
        OpenBoard();

        // Stock and board go from 1 and 1 to 0 and 1 with the first dig, to 1 and 0 with the
        // claim, and to 0 and 0 with the second dig. The hint may show only at the end.
        Dig(Board.GetCellAt(0, 0)!);
        Assert.False(IsHintShown());
        Client.Get<ClaimTileEventRewardCommand>().Execute(Board.GetCellAt(0, 0)!);
        Client.RunUntil(() => mayor.Has(Tools[0]) == 1);
        Client.Host.RunFor(1);
        Assert.False(IsHintShown());
        Dig(Target);
        Assert.True(IsHintShown());

        // Works only with a single tool in stock, since it waits for none to be left. The extra
        // second gives the hint time to appear before a test says that it is absent.
        void Dig(ITileEventCell cell)
        {
            Client.Get<UseTileEventToolCommand>().Execute(Tools[0].GetName(), cell.PosX, cell.PosY);
            Client.RunUntil(() => cell.State == TileEventCellState.CLEAR && mayor.Has(Tools[0]) == 0);
            Client.Host.RunFor(1);
        }

        bool IsHintShown() => Client.Find<EventTutorial>().Node.Named("tutorialOverlay").ActiveSelf;
    }

    [Fact]
    public void After_hundreds_of_moves_the_client_has_the_worlds_board()
    {
        OpenBoard();
        mayor.Grant(ResourceType.EVENT_CURRENCY, 10_000);
        // The fixed seed makes the picks follow the same sequence of random numbers on each run.
        var (chance, packs) = (new Random(TestClient.Seed), Client.Get<ICurrencyEventDataProvider>().GetTileToolOptions());
        for (var move = 0; move < 120; move++)
        {
            if (Array.TrueForAll(Tools, tool => mayor.Has(tool) == 0))
                Buy(packs[^1], Tools[0]);
            // One pick in three falls on any cell of the board, even one that cannot be dug, so
            // useless moves are mixed in. The others take Target, which keeps the board moving.
            var cell = chance.Next(3) == 0 ? Cells.ElementAt(chance.Next(Cells.Count())) : Target;
            if (cell is { State: TileEventCellState.CLEAR, IsActive: true, Reward: not null })
                Client.Get<ClaimTileEventRewardCommand>().Execute(cell);
            else if (Array.Find(Tools, tool => mayor.Has(tool) > 0) is { } tool)
                Client.Get<UseTileEventToolCommand>().Execute(tool.GetName(), cell.PosX, cell.PosY);
            // A move may start both a use of a tool and a scroll. The next pick must wait for
            // both, because it reads the cells as they are then.
            Client.RunUntil(() => !View.IsToolUsagePending && !View.IsScrollAnimationPending);
            Client.Host.RunFrames(5);
            if (mayor.Player.Window?.Dialog != DialogConstants.TileAmuniMain)
                Client.Get<CloseDialogCommand>().Execute(mayor.Player.Window!);
        }

        // Shows that the board has scrolled at all. Without it the comparison below could pass on
        // a board that never moved.
        Assert.True(Board.GetMinColumn() > 0);
        // Notes the board as the client worked it out over all moves, then has it replaced by the
        // world's own and compares the two. The last check wants one view for each cell.
        var mine = Text();
        Client.Host.RunFor(2);
        AskForBoard();
        Assert.Equal(mine, Text());
        Assert.Equal(Cells.Count(), Client.Stage.Scenes.FindAll<TileEventCellMediator>().Count());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_refused_or_lost_move_leaves_no_trace(bool isRefused)
    {
        OpenBoard();
        const string Call = "TileEventService.useTool";
        // A refused call changes nothing in the world, while a dropped reply hides a move that the
        // world did make. Hence the reloaded cell is still clearable in the first case and clear
        // in the second.
        if (isRefused)
            mayor.Faults.Refuse(Call, new ExceptionVO { code = 1, message = "Not now" });
        else
            mayor.Faults.DropReply(Call);
        // Taken before the move, as Target would pick another cell once this one is cleared.
        var (x, y) = (Target.PosX, Target.PosY);

        Client.Get<UseTileEventToolCommand>().Execute(Tools[0].GetName(), x, y);
        Assert.True(View.IsToolUsagePending);

        Client.RunUntil(() => View is { IsToolUsagePending: false, IsScrollAnimationPending: false });
        AskForBoard();
        Assert.Equal(isRefused ? TileEventCellState.CLEARABLE : TileEventCellState.CLEAR, Board.GetCellAt(x, y)!.State);
    }

    /// <summary>
    /// Waits for the cells, then clicks the tutorial overlay for as long as it is active. The loop
    /// ends when the overlay is missing or switched off.
    /// </summary>
    private void OpenBoard()
    {
        mayor.AwaitEvent();
        Client.Get<OpenDialogCommand>().Execute(DialogConstants.TileAmuniMain);
        Client.RunUntil(() => Cells.Any());
        Client.Host.RunFor(1);
        while (Client.Find<EventTutorial>().Node.Find("tutorialOverlay") is { ActiveSelf: true } overlay)
        {
            Client.Host.Click(overlay);
            Client.Host.RunFor(1);
        }
    }

    /// <summary>
    /// The pack must contain the given resource, since only a rise of its amount ends the wait.
    /// </summary>
    private void Buy(ChestConfig pack, ResourceType what)
    {
        var before = mayor.Has(what);
        Client.Get<OpenChestCommand>().Execute(pack);
        Client.RunUntil(() => mayor.Has(what) > before);
    }

    /// <summary>
    /// A reload is recognised by the first cell being another object than before, even if its
    /// content is the same.
    /// </summary>
    private void AskForBoard()
    {
        var old = Cells.First();
        Client.Get<GetTileEventCommand>().Execute();
        Client.RunUntil(() => Cells.First() != old);
        Client.Host.RunFrames(3);
    }

    /// <summary>
    /// Finds a view by its place among its siblings, which must lie column by column from the first
    /// column kept. With a first column of 2 and a height of 5, cell (3, 4) has index (3 - 2) * 5 +
    /// 4 = 9.
    /// </summary>
    private Node ViewOf(ITileEventCell cell) => Client.Find<TileEventCellMediator>().Node.Parent!
        .Children[(cell.PosX - Board.GetMinColumn()) * Board.GetColumnHeight() + cell.PosY];

    /// <summary>
    /// One line per cell, so that a failed comparison points at the cell that differs. A cell
    /// without a reward ends in an empty field.
    /// </summary>
    private string Text() => string.Join('\n', Cells.Select(
        cell => $"{cell} {cell.AssetName} {cell.IsActive} {cell.IsRevealed} {cell.Reward?.SubType}"));
}
