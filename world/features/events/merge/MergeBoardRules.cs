namespace Tessary.World.Features;

/// <summary>The rules of the merge board.</summary>
internal static class MergeBoardRules
{
    public const int Cooldown = 15 * 60;

    // The error code that makes the client ask for the whole board.
    private const int OutOfStep = 20000;

    public static MergeTheme Theme(Turn turn) =>
        EventPlayRules.ThemeOf(EventLine.Running(turn)) as MergeTheme ?? throw Refuse("This event has ended.");

    public static void Move(Turn turn, int from, int to)
    {
        var theme = Theme(turn);
        var pieces = turn.City.MergeBoard.Pieces;
        if (from == to || to is < 1 or > MergeBoard.Size || !pieces.TryGetValue(from, out var moved))
            throw Refuse("This piece cannot go there.");
        if (!pieces.TryGetValue(to, out var target))
        {
            pieces.Remove(from);
            pieces.Add(to, moved);
        }
        else if (target != moved)
        {
            pieces[from] = target;
            pieces[to] = moved;
        }
        else
        {
            pieces[to] = theme.Merged(moved) ?? throw Refuse("These pieces are as fine as they get.");
            pieces.Remove(from);
        }
    }

    public static void Discard(Turn turn, int position)
    {
        Theme(turn);
        if (!turn.City.MergeBoard.Pieces.Remove(position))
            throw Refuse("There is nothing to throw away.");
    }

    public static void Generate(Turn turn, List<string>? generators)
    {
        var theme = Theme(turn);
        if (generators is null or { Count: 0 or > MergeBoard.Size })
            throw Refuse("Nothing was asked for.");
        foreach (var generator in generators)
        {
            var pool = theme.PoolOfGenerator(generator ?? "") ?? throw Refuse("Nobody makes such pieces here.");
            Pay(turn, EventChest.Currency, MergeTheme.GeneratorPrice);
            Put(turn, pool.Draw(turn.Chance));
        }
    }

    /// <summary>Completes an order with the first pieces on the board that fit.</summary>
    public static List<RewardVO> Complete(Turn turn, string chest)
    {
        var theme = Theme(turn);
        var board = turn.City.MergeBoard;
        var slot = OpenSlot(turn, theme, chest);
        var kind = board.Orders[slot].Kind;
        foreach (var wanted in theme.WantedBy(kind))
        {
            var position = board.Pieces.FirstOrDefault(piece => piece.Value == wanted).Key;
            if (!board.Pieces.Remove(position))
                throw Refuse("Some of the pieces are still missing.");
        }

        board.Completed++;
        board.Orders[slot] = Next(turn, 0);
        var found = theme.Pools.First(pool => pool.Id == Pool.OfChest(chest).Id).Draw(turn.Chance);
        return [.. EventPlayRules.Give(turn, found), .. EventPlayRules.AddPayback(turn, MergeTheme.Orders[kind].Payback)];
    }

    public static void Decline(Turn turn, string chest)
    {
        var slot = OpenSlot(turn, Theme(turn), chest);
        turn.City.MergeBoard.Orders[slot] = Next(turn, turn.Now + Cooldown);
    }

    public static void SkipCooldown(Turn turn, int slot)
    {
        Theme(turn);
        var orders = turn.City.MergeBoard.Orders;
        if (slot < 0 || slot >= orders.Count || orders[slot].OpensAt <= turn.Now)
            throw Refuse("The next order is here already.");
        Pay(turn, Resources.Premium, Prices.OfHurrying(orders[slot].OpensAt - turn.Now));
        orders[slot] = orders[slot] with { OpensAt = 0 };
    }

    public static List<RewardVO> OpenSupplies(Turn turn, Reward found)
    {
        if (turn.City.MergeBoard.FreePosition() == 0)
            throw Full();
        Pay(turn, MergeTheme.Draws, 1);
        if (found.Type != MergeTheme.Piece)
            return turn.Give(found);
        Put(turn, found);
        return [found.Record(turn.City)];
    }

    public static MergeEventVO Describe(Turn turn, IEnumerable<MergeEventCellVO> cells) => new()
    {
        cells = [.. cells],
        orders = [.. turn.City.MergeBoard.Orders.Select(order => Describe(turn, order))],
    };

    public static MergeEventCellVO Cell(int position, string? piece) => new() { position = position, content = piece ?? "empty" };

    private static MergeEventOrderVO Describe(Turn turn, MergeOrder order)
    {
        var theme = Theme(turn);
        var pieces = turn.City.MergeBoard.Pieces.Values.CountBy(piece => piece).ToDictionary();
        return new MergeEventOrderVO
        {
            chestId = theme.OrderId(order.Kind),
            remainingTime = (int)Math.Max(0, order.OpensAt - turn.Now),
            state = order.OpensAt > turn.Now ? "cooldown"
                : theme.WantedBy(order.Kind).CountBy(piece => piece)
                    .All(wanted => pieces.GetValueOrDefault(wanted.Key) >= wanted.Value) ? "completable"
                : "open",
        };
    }

    /// <summary>Chooses a new order at random. Hard orders come up only after the player has completed some.</summary>
    private static MergeOrder Next(Turn turn, long opensAt)
    {
        var board = turn.City.MergeBoard;
        var kinds = Enumerable.Range(0, Math.Min(MergeTheme.Orders.Length, 5 + board.Completed / 2))
            .Where(kind => board.Orders.TrueForAll(order => order.Kind != kind)).ToArray();
        return new MergeOrder(kinds[turn.Chance.Next(kinds.Length)], opensAt);
    }

    private static int OpenSlot(Turn turn, MergeTheme theme, string chest)
    {
        var slot = turn.City.MergeBoard.Orders.FindIndex(
            order => theme.OrderId(order.Kind) == chest && order.OpensAt <= turn.Now);
        return slot < 0 ? throw Refuse("Nobody has ordered this.") : slot;
    }

    private static void Put(Turn turn, Reward piece)
    {
        var board = turn.City.MergeBoard;
        board.Pieces.Add(board.FreePosition() is var position and > 0 ? position : throw Full(), piece.Id);
    }

    private static void Pay(Turn turn, string resource, int amount)
    {
        if (turn.City.Stock[resource] < amount)
            throw Refuse("You cannot afford this.");
        Treasury.Pay(turn.City, resource, amount);
    }

    private static RefusalException Full() => Refuse("The board is full.");

    private static RefusalException Refuse(string message) => new("Not possible", message, OutOfStep);
}
