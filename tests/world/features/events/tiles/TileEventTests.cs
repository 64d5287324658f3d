using Tessary.World.Features;

namespace Tessary.World.Tests.Features;

public sealed class TileEventTests() : WorldTest(StartingWorld.Advanced, "tile_amuni")
{
    [Fact]
    public void Thousands_of_moves_always_leave_another()
    {
        var (theme, chance) = (TileTheme.Boards[0], new Random(5));
        var board = TileBoard.Lay(theme, chance);
        for (var move = 0; move < 5000; move++)
        {
            var open = (from x in Enumerable.Range(board.First, TileBoard.Width)
                        from y in Enumerable.Range(0, TileBoard.Height)
                        where board.Find(x, y) is { IsActive: true, State: TileCell.Clearable }
                        select (x, y)).ToList();
            Assert.NotEmpty(open);
            var (column, row) = open[chance.Next(open.Count)];
            var cleared = board.Clear(TileTool.All[chance.Next(3)], column, row);
            Assert.Contains((column, row), cleared);
            Assert.Empty(board.Clear(TileTool.All[0], column, row));
            if (cleared.Exists(at => at.X == board.Last))
                board.Advance(theme, chance);
        }

        Assert.True(board.First > 500);
    }

    [Fact]
    public async Task What_is_told_of_each_move_adds_up_to_the_board_and_refusals_change_nothing()
    {
        var player = await NewPlayerAsync();
        await player.StartupAsync();
        var (chance, cells) = (new Random(3), await BoardAsync(player));
        for (var move = 0; move < 300; move++)
        {
            var before = await player.StockAsync();
            var (x, y) = (cells.Keys.Min(at => at.X) + chance.Next(-1, 10), chance.Next(-1, 6));
            ServerRequest request = chance.Next(4) switch
            {
                0 => new RequestTileEventServiceCollectReward(x, y),
                1 when chance.Next(3) == 0 => new RequestChestsServiceOpenChest($"tile_amuni_tools_{chance.Next(-1, 4)}"),
                _ => new RequestTileEventServiceUseTool(TileTool.All[chance.Next(3)].Id, x, y),
            };
            var reply = await player.SendAsync(request);
            if (reply.OfType<ResponseExceptionServiceException>().Any())
            {
                Assert.Equal(before, await player.StockAsync());
                Assert.Equal(Text(cells), Text(await BoardAsync(player)));
                continue;
            }

            foreach (var update in reply.OfType<ResponseTileEventServiceUpdateCells>().SelectMany(each => each.ResponseData))
                cells[(update.x, update.y)] = update;
            foreach (var added in reply.OfType<ResponseTileEventServiceAddColumn>().Select(each => each.ResponseData))
            {
                foreach (var gone in cells.Keys.Order().Take(added.Count).ToList())
                    cells.Remove(gone);
                added.ForEach(cell => cells[(cell.x, cell.y)] = cell);
            }

            Assert.Equal(Text(cells), Text(await BoardAsync(player)));
        }
    }

    [Fact]
    public async Task What_lies_free_is_picked_up_once_and_knowledge_wins_prizes()
    {
        var player = await NewPlayerAsync();
        await player.StartupAsync();
        World.Grant(player.Guest.playerId, EventChest.Currency, 20_000);
        var payback = 0;
        while (payback < EventChest.Prizes[0].Cost)
        {
            var cells = await BoardAsync(player);
            var found = cells.Values.FirstOrDefault(cell => cell is { state: "clear", reward: not null });
            if (found is null)
            {
                var open = cells.Values.Where(cell => cell is { state: "clearable", isActive: true }).ToList();
                var next = open.Find(cell => cell.reward is not null) ?? open.OrderByDescending(cell => cell.x).First();
                if (RefusedFor(await player.SendAsync(new RequestTileEventServiceUseTool(TileTool.All[0].Id, next.x, next.y))))
                    await player.DoAsync(new RequestChestsServiceOpenChest("tile_amuni_tools_0"));
                continue;
            }

            var reply = await player.DoAsync(new RequestTileEventServiceCollectReward(found.x, found.y));
            RefusalIn(await player.SendAsync(new RequestTileEventServiceCollectReward(found.x, found.y)));
            payback += reply.One<ResponseTileEventServiceCollectReward>().ResponseData.rewards
                .Where(reward => reward.subType == EventChest.Payback).Sum(reward => reward.amount);
            Assert.Equal(
                payback >= EventChest.Prizes[0].Cost,
                reply.OfType<ResponseTileEventServiceAutoCollectRewards>()
                    .Any(each => each.ResponseData.grandPrizeRewards.Count > 0));
        }
    }

    [Fact]
    public async Task The_power_needs_all_its_charges_and_shows_what_lies_in_the_dark()
    {
        var player = await NewPlayerAsync();
        var running = (await player.StartupAsync()).seasonal_events.Cast<SeasonalEventVO>()
            .First(each => each.type == "tileEvent").eventId;
        RefusalIn(await player.SendAsync(new RequestChestsServiceOpenChestAndCollect(TileTheme.PowerChest, running)));
        World.Grant(player.Guest.playerId, EventChest.Currency, 20_000);

        while ((await player.StockAsync()).GetValueOrDefault(TileTheme.Charge) < TileTheme.MostCharges)
        {
            var next = (await BoardAsync(player)).Values.First(cell => cell is { state: "clearable", isActive: true });
            if (RefusedFor(await player.SendAsync(new RequestTileEventServiceUseTool(TileTool.All[0].Id, next.x, next.y))))
                await player.DoAsync(new RequestChestsServiceOpenChest("tile_amuni_tools_0"));
        }

        var reply = await player.DoAsync(new RequestChestsServiceOpenChestAndCollect(TileTheme.PowerChest, running));
        Assert.All(
            (await BoardAsync(player)).Values.Where(cell => !cell.isActive && cell.isRevealed), cell => Assert.Null(cell.reward));
        Assert.Contains(
            reply.One<ResponseTileEventServiceUpdateCells>().ResponseData, cell => cell is { isActive: false, isRevealed: true });
        Assert.Equal(0, (await player.StockAsync()).GetValueOrDefault(TileTheme.Charge));

        World.Grant(player.Guest.playerId, TileTheme.Charge, TileTheme.MostCharges);
        RefusalIn(await player.SendAsync(new RequestChestsServiceOpenChestAndCollect(TileTheme.PowerChest, running)));
        Assert.Equal(TileTheme.MostCharges, (await player.StockAsync())[TileTheme.Charge]);
    }

    [Fact]
    public async Task What_still_lies_on_the_board_at_the_end_is_owed_except_for_tools()
    {
        var player = await NewPlayerAsync();
        await player.StartupAsync();
        World.Visit(player.Guest.playerId, turn =>
        {
            var cells = turn.City.TileBoard.Columns.SelectMany(column => column).Where(cell => cell.IsActive).ToList();
            (cells[0].State, cells[0].Reward) = (TileCell.Clear, Reward.Of(Resources.Premium, 77));
            (cells[1].State, cells[1].Reward) = (TileCell.Clear, Reward.Of(TileTool.All[0].Id, 1));

            // Chests may hold the exclusive reward of the day.
            (cells[2].State, cells[2].Reward) = (TileCell.Clear, EventChest.OfToday);
            while (EventPlayRules.ExclusiveOf(turn) != Reward.Building("Culture4"))
                turn.City.EventPlay.Exchanges++;
        });

        Pass(30 * 86_400);

        World.Visit(player.Guest.playerId, turn =>
        {
            var owed = turn.City.PrizesOwed.Where(each => each.Prize == Prize.EventEnd).SelectMany(each => each.Rewards).ToList();
            Assert.Contains(owed, reward => reward is { Id: Resources.Premium, Amount: >= 77 });
            Assert.DoesNotContain(owed, reward => reward.Id == TileTool.All[0].Id);
            Assert.Contains(Reward.Building("Culture4"), owed);
        });
    }

    private static bool RefusedFor(List<ServerResponse> reply) => reply.OfType<ResponseExceptionServiceException>().Any();

    private static string Text(Dictionary<(int X, int Y), TileEventCellVO> cells) =>
        string.Join('\n', cells.OrderBy(cell => cell.Key).Select(cell => WireJson.SerializeToString(cell.Value)));

    private static async Task<Dictionary<(int X, int Y), TileEventCellVO>> BoardAsync(WireClient player) =>
        (await player.DoAsync(new RequestTileEventServiceGetTileEvent())).One<ResponseTileEventServiceGetTileEvent>()
            .ResponseData.cells.ToDictionary(cell => (cell.x, cell.y));
}
