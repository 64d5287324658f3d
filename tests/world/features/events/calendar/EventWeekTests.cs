using Tessary.World.Features;
using Tessary.World.Game;

namespace Tessary.World.Tests.Features;

/// <summary>Plays every event as somebody would who looks in four times a day and never spends a diamond.</summary>
public sealed class EventWeekTests() : WorldTest(StartingWorld.Advanced, "carnival_xx")
{
    private const int Day = 86_400, Days = 7, VisitsADay = 4;

    /// <summary>No event is given away, none asks for diamonds, and none has run out of quests before it ends.</summary>
    [Fact]
    public async Task Diligence_wins_the_main_prize_within_two_days_and_comes_to_its_last_part_at_the_end()
    {
        const int Main = 20, Second = 56, Last = 126;
        var player = await NewPlayerAsync();
        await player.StartupAsync();
        foreach (var (subType, _) in Calendar.CurrencyEvents)
        {
            List<int> paybacks = [];
            for (var visit = 0; visit < Days * VisitsADay; visit++)
            {
                World.Visit(player.Guest.playerId, turn =>
                {
                    var (running, theme) = EventPlayRules.RunningTheme(turn)!.Value;
                    Assert.Equal(subType, theme.Id);
                    turn.City.Occasions[running.Id] = true;
                    Gather(turn);
                    Spend(turn, theme, running);
                    if (visit % VisitsADay == VisitsADay - 1)
                        paybacks.Add(turn.City.EventPlay.Payback);
                });
                Pass(Day / VisitsADay);
            }

            Pass(Day);
            var week = $"{subType}: {string.Join(' ', paybacks)}";
            Assert.True(paybacks[0] < Second && paybacks[1] >= Main, week);
            Assert.True(paybacks[Days - 3] < Last && paybacks[Days - 1] >= 0.85 * Last, week);
        }
    }

    /// <summary>Opens the chests around the city and does the quests that are open.</summary>
    private static void Gather(Turn turn)
    {
        while (turn.City.TreasureHunt.Chests > 0)
            TreasureHunts.Open(turn);
        while (turn.City.Quests.Find(quest => quest.Kind is EventLine or EventLine.Gifts && quest.OpensAt <= turn.Now)
            is { } quest)
        {
            quest.Counts = [.. quest.Goals.Select(goal => goal.Amount)];
            Quests.Finish(turn, quest);
            EventLine.Offer(turn);
        }
    }

    private static void Spend(Turn turn, Theme theme, Occasion running)
    {
        while (theme switch
        {
            MergeTheme merge => Merge(turn, merge),
            TileTheme => Clear(turn, theme),
            ShuffleTheme => OpenPackage(turn, theme),
            _ => OpenChest(turn, theme, running),
        })
        {
        }
    }

    private static bool OpenChest(Turn turn, Theme theme, Occasion running)
    {
        var kind = turn.City.EventPlay.Offer.LastOrDefault(kind => EventChest.Kinds[kind].Price <= Tokens(turn), -1);
        if (kind >= 0)
            EventPlayRules.Open(turn, EventChest.Id(theme, kind), running.Id);
        return kind >= 0;
    }

    private static bool OpenPackage(Turn turn, Theme theme)
    {
        const double Worthwhile = 0.7;
        var board = turn.City.ShuffleBoard;
        if (board.CanShuffle)
            board.Mix(turn.Chance);
        var closed = board.Packages.FindAll(package => package.State == ShufflePackage.Hidden);
        var left = closed.Where(package => package.Reward.Id == EventChest.Payback)
            .Sum(package => package.Reward.Amount + board.Bonus);
        if (Tokens(turn) < ShuffleEvents.Price)
            return false;
        if (closed.Count < board.Packages.Count && left <= closed.Count * Worthwhile)
            theme.Open(turn, $"{theme.Id}_board");
        else
            ShuffleEvents.Open(turn, board.Packages.IndexOf(closed[0]));
        return true;
    }

    private static bool Merge(Turn turn, MergeTheme theme)
    {
        var board = turn.City.MergeBoard;
        var orders = board.Orders.FindAll(order => order.OpensAt <= turn.Now);
        var wanted = orders.SelectMany(order => theme.WantedBy(order.Kind)).ToList();
        if (orders.Find(order => theme.WantedBy(order.Kind).CountBy(piece => piece)
            .All(each => board.Pieces.Values.Count(piece => piece == each.Key) >= each.Value)) is { } done)
        {
            MergeBoardRules.Complete(turn, theme.OrderId(done.Kind));
        }
        else if (board.Pieces.GroupBy(piece => piece.Value).FirstOrDefault(equal =>
            theme.Merged(equal.Key) is not null && equal.Count() > (wanted.Contains(equal.Key) ? 2 : 1)) is { } twins)
        {
            MergeBoardRules.Move(turn, twins.First().Key, twins.Last().Key);
        }
        else if (board.FreePosition() == 0)
        {
            MergeBoardRules.Discard(turn, board.Pieces.First(piece => !wanted.Contains(piece.Value)).Key);
        }
        else if (turn.City.Stock[MergeTheme.Draws] > 0)
        {
            theme.Open(turn, theme.SupplyId);
        }
        else if (Tokens(turn) >= MergeTheme.GeneratorPrice)
        {
            var missing = wanted.Find(piece => !board.Pieces.ContainsValue(piece));
            MergeBoardRules.Generate(turn, [theme.GeneratorOf(missing ?? wanted[0])]);
        }
        else
        {
            return false;
        }

        return true;
    }

    /// <summary>What lies near can be seen, so the tool goes where it lays most of it bare.</summary>
    private static bool Clear(Turn turn, Theme theme)
    {
        var board = turn.City.TileBoard;
        var cells = from x in Enumerable.Range(board.First, board.Columns.Count)
                    from y in Enumerable.Range(0, TileBoard.Height)
                    let cell = board.Find(x, y)!
                    where cell.IsActive
                    select (X: x, Y: y, Cell: cell);
        if (cells.FirstOrDefault(at => at.Cell is { State: TileCell.Clear, Reward: not null }) is { Cell: not null } found)
        {
            TileEvents.Collect(turn, found.X, found.Y);
        }
        else if (Array.FindLast(TileTool.All, tool => turn.City.Stock[tool.Id] > 0) is { } tool)
        {
            var target = cells.Where(at => at.Cell.State == TileCell.Clearable)
                .MaxBy(at => tool.Reach(board, at.X, at.Y).Distinct()
                .Select(reached => board.Find(reached.X, reached.Y)!).Where(cell => cell.State == TileCell.Clearable)
                .Sum(cell => cell is { Reward: not null, IsActive: true } ? 2 * TileBoard.Width : 1) + at.X - board.First);
            TileEvents.UseTool(turn, tool.Id, target.X, target.Y);
        }
        else if (Tokens(turn) >= TileTheme.Packs[0].Price)
        {
            theme.Open(turn, $"{theme.Id}_tools_0");
        }
        else
        {
            return false;
        }

        return true;
    }

    private static int Tokens(Turn turn) => turn.City.Stock[EventChest.Currency];
}
