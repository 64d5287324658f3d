namespace Tessary.World.Features;

/// <summary>The rules of events in which players clear the cells of a <see cref="TileBoard"/>.</summary>
internal static class TileEvents
{
    public static (TileBoard Board, TileTheme Theme) Current(Turn turn) =>
        EventPlayRules.Current(turn, turn.City.EventPlay.Occasion) is TileTheme theme
            ? (turn.City.TileBoard, theme)
            : throw new RefusalException("Event over", "This event has ended.", RefusalException.JustEnded);

    public static void UseTool(Turn turn, string toolId, int x, int y)
    {
        var (board, theme) = Current(turn);
        var tool = Array.Find(TileTool.All, tool => tool.Id == toolId)
            ?? throw new RefusalException("Unknown tool", "Nobody has heard of such a tool.");
        Change(turn, () =>
        {
            var cleared = board.Clear(tool, x, y);
            if (cleared.Count == 0)
                throw new RefusalException("Nothing to clear", "The tool can do nothing there.");
            Treasury.Pay(turn.City, toolId, 1);
            return cleared;
        }, out var cleared);
        if (theme.HasPower)
            Charge(turn, cleared.Where(at => board.Find(at.X, at.Y)!.Reward is null));
        if (cleared.Exists(at => at.X == board.Last))
            MoveOn(turn, board, theme);
    }

    public static List<RewardVO> Collect(Turn turn, int x, int y)
    {
        var (board, theme) = Current(turn);
        if (board.Find(x, y) is not { State: TileCell.Clear, IsActive: true, Reward: { } reward } cell)
            throw new RefusalException("Nothing there", "There is nothing to pick up.");
        cell.Reward = null;
        turn.Responses.Add(new ResponseTileEventServiceUpdateCells { ResponseData = [cell.Record(turn.City, x, y)] });
        var (found, prizes) = Take(turn, theme, [reward]);
        if (prizes.Count > 0)
            Show(turn, [], prizes);
        return found;
    }

    /// <summary>Marks all cells that hide something.</summary>
    public static void Reveal(Turn turn)
    {
        var hiding = turn.City.TileBoard.Columns.SelectMany(column => column).Where(cell => cell.Reward is not null).ToList();
        if (hiding.TrueForAll(cell => cell.IsActive || cell.IsRevealed))
            throw new RefusalException("Nothing left to show", "Everything that lies hidden is marked. The eye stays charged.");
        Treasury.Pay(turn.City, TileTheme.Charge, TileTheme.MostCharges);
        Change(turn, () =>
        {
            hiding.ForEach(cell => cell.IsRevealed = true);
            return true;
        }, out _);
    }

    private static void Charge(Turn turn, IEnumerable<(int X, int Y)> cells)
    {
        var charging = cells.Take(Treasury.RoomFor(turn.City, TileTheme.Charge)).ToList();
        if (charging.Count == 0)
            return;
        Treasury.Collect(turn.City, TileTheme.Charge, charging.Count);
        turn.Responses.Add(new ResponseTileEventServiceUpdateRevealChargePositions
        {
            ResponseData = charging.ConvertAll(at => new PositionVO { x = at.X, y = at.Y }),
        });
    }

    private static void MoveOn(Turn turn, TileBoard board, TileTheme theme)
    {
        var last = board.Last;
        var left = board.Advance(theme, turn.Chance).SelectMany(column => column)
            .Where(cell => cell is { State: TileCell.Clear, Reward: not null }).Select(cell => cell.Reward!).ToList();
        turn.Responses.Add(
            new ResponseTileEventServiceAddColumn { ResponseData = board.Records(turn.City, last + 1, board.Last) });
        var chests = left.FindAll(reward => reward.Type == Reward.OfChest);
        var (_, firstPrizes) = Take(turn, theme, left.FindAll(reward => reward.Type != Reward.OfChest));
        var (found, prizes) = Take(turn, theme, chests);
        if (found.Count + firstPrizes.Count + prizes.Count > 0)
            Show(turn, found, [.. firstPrizes, .. prizes]);
    }

    private static void Show(Turn turn, List<RewardVO> found, List<RewardVO> prizes) =>
        turn.Responses.Add(new ResponseTileEventServiceAutoCollectRewards
        {
            ResponseData = new ChestRewardGroupVO { openedChestRewards = found, grandPrizeRewards = prizes },
        });

    private static (List<RewardVO> Found, List<RewardVO> Prizes) Take(Turn turn, TileTheme theme, IEnumerable<Reward> rewards)
    {
        List<RewardVO> found = [], prizes = [];
        foreach (var reward in rewards)
        {
            if (reward.Id == EventChest.Payback)
            {
                prizes.AddRange(EventPlayRules.AddPayback(turn, reward.Amount));
                found.Add(reward.Record(turn.City));
            }
            else
            {
                found.AddRange(reward.Type == Reward.OfChest
                    ? EventPlayRules.Give(turn, theme.PoolOf(reward.Id).Draw(turn.Chance))
                    : turn.Give(reward));
            }
        }

        return (found, prizes);
    }

    // Changes the board, and sends the cells that look different afterwards.
    private static void Change<T>(Turn turn, Func<T> change, out T result)
    {
        var board = turn.City.TileBoard;
        var before = board.Records(turn.City, board.First, board.Last);
        result = change();
        var changed = board.Records(turn.City, board.First, board.Last).Zip(before)
            .Where(pair => (pair.First.state, pair.First.isActive, pair.First.isRevealed)
                != (pair.Second.state, pair.Second.isActive, pair.Second.isRevealed));
        turn.Responses.Add(new ResponseTileEventServiceUpdateCells { ResponseData = [.. changed.Select(pair => pair.First)] });
    }
}
