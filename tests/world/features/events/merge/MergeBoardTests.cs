/*
 * Plays the merge event through its requests while keeping a copy of the board and orders as a
 * client would. EnterAsync logs in and loads the copy through LookAsync, and Apply then brings it
 * up to date from the updates in the replies. The tests compare this copy with a freshly loaded
 * board, so an update that leaves out a change shows up as a difference. They cover refused
 * requests, a long random run and the replacement of a declined order.
 */
using Tessary.World.Features;

namespace Tessary.World.Tests.Features;

public sealed class MergeBoardTests() : WorldTest(StartingWorld.Advanced, "merge_kitchen")
{
    /// <summary>
    /// The code a refusal must carry for forbidden board requests. Another code fails the test even
    /// if the request is refused.
    /// </summary>
    private const int AsksForTheBoard = 20000;

    private static readonly string[] Generators = ["merge_kitchen_oven", "merge_kitchen_market", "merge_kitchen_larder"];

    /// <summary>
    /// Holds occupied positions only, so a missing key means a free cell. Being sorted, it can be
    /// compared in order with an array taken earlier.
    /// </summary>
    private readonly SortedDictionary<int, string> board = [];
    private List<MergeEventOrderVO> orders = [];

    [Fact]
    public async Task What_is_not_allowed_makes_the_client_ask_for_the_board_and_changes_nothing()
    {
        var player = await EnterAsync();
        // The board is copied with ToArray because LookAsync clears and refills the same
        // dictionary. Without the copy it would be compared with itself.
        var before = (await player.StockAsync(), board.ToArray());
        var (piece, free) = (board.Keys.First(), Enumerable.Range(1, 40).First(position => !board.ContainsKey(position)));
        var open = orders.First(order => order.state == "open").chestId;
        // Positions run from 1 to 40, so 0 and 41 lie just outside. The list also has a move from
        // a free cell, a move onto itself, empty, unknown and null generators, and an order that
        // is open but not completable.
        ServerRequest[] forbidden =
        [
            new RequestMergeEventServiceMove(free, piece), new RequestMergeEventServiceMove(piece, piece),
            new RequestMergeEventServiceMove(piece, 0), new RequestMergeEventServiceMove(piece, 41),
            new RequestMergeEventServiceMove(piece, int.MinValue), new RequestMergeEventServiceDiscard(free),
            new RequestMergeEventServiceGenerate([]), new RequestMergeEventServiceGenerate(["merge_kitchen_supplies"]),
            new RequestMergeEventServiceGenerate([Generators[0], "nonsense"]), new RequestMergeEventServiceGenerate([null!]),
            new RequestMergeEventServiceGenerate([.. Enumerable.Repeat(Generators[0], 30)]),
            new RequestMergeEventServiceCompleteOrder(open), new RequestMergeEventServiceCompleteOrder("nonsense"),
            new RequestMergeEventServiceDiscardOrder("nonsense"), new RequestMergeEventServiceInstantSkipOrderCooldown(0),
            new RequestMergeEventServiceInstantSkipOrderCooldown(-1), new RequestMergeEventServiceInstantSkipOrderCooldown(99),
            new RequestChestsServiceOpenChest("merge_kitchen_supplies"),
        ];

        foreach (var request in forbidden)
            Assert.Equal(AsksForTheBoard, RefusalIn(await player.SendAsync(request)).code);
        await LookAsync(player);

        Assert.Equal(before.Item1, await player.StockAsync());
        Assert.Equal(before.Item2, board);
        RefusalIn(await player.SendAsync(new RequestChestsServiceOpenChest(Generators[0])));
        // The same move from a piece to a free cell is allowed on a running board. Here it must be
        // refused because the event is over.
        Pass(8 * 86_400);
        RefusalIn(await player.SendAsync(new RequestMergeEventServiceMove(piece, free)));
    }

    [Fact]
    public async Task Whatever_is_tried_the_changes_add_up_to_the_board_and_there_is_always_a_move()
    {
        var player = await EnterAsync();
        // Ample currency and draws keep the run from drying up early. The fixed seed makes a
        // failure repeatable.
        World.Grant(player.Guest.playerId, EventChest.Currency, 5000);
        World.Grant(player.Guest.playerId, MergeTheme.Draws, 200);
        var chance = new Random(3);
        var completed = 0;

        for (var i = 0; i < 1000; i++)
        {
            // Refusals are expected here, since Any also picks impossible moves. They carry no
            // board update, so the copy stays as it was.
            var reply = await player.SendAsync(Any(chance));
            completed += reply.OfType<ResponseMergeEventServiceCompleteOrder>().Count();
            foreach (var update in reply.OfType<ResponseMergeEventServiceUpdateBoard>())
                Apply(update.ResponseData);
            // Whatever was completed, there must still be three orders with different chest ids.
            Assert.Equal(3, orders.Select(order => order.chestId).Distinct().Count());
        }

        var known = board.ToArray();
        await LookAsync(player);
        Assert.Equal(known, board);
        // Guards against a run that proves little because nearly everything was refused.
        Assert.InRange(completed, 10, int.MaxValue);
    }

    [Fact]
    public async Task A_declined_order_is_followed_by_another_after_a_while_or_for_diamonds()
    {
        var player = await EnterAsync();
        var declined = orders[1].chestId;

        Apply(
            (await player.DoAsync(new RequestMergeEventServiceDiscardOrder(declined))).One<ResponseMergeEventServiceUpdateBoard>()
                .ResponseData);
        // No time has passed since the order was declined, so the whole cooldown remains.
        Assert.Equal(("cooldown", MergeBoardRules.Cooldown), (orders[1].state, orders[1].remainingTime));
        RefusalIn(await player.SendAsync(new RequestMergeEventServiceDiscardOrder(orders[1].chestId)));
        var diamonds = (await player.StockAsync())[Resources.Premium];
        // The argument is the order's index in the list, unlike the chest id that declining takes.
        var skipped = await player.DoAsync(new RequestMergeEventServiceInstantSkipOrderCooldown(1));

        Assert.Equal(diamonds - Prices.OfHurrying(MergeBoardRules.Cooldown), skipped.Stock()[Resources.Premium]);
        Apply(skipped.One<ResponseMergeEventServiceUpdateBoard>().ResponseData);
        // The new order may be open or already completable, depending on the pieces on the board,
        // so only the cooldown is ruled out.
        Assert.NotEqual("cooldown", orders[1].state);
        Assert.NotEqual(declined, orders[1].chestId);
    }

    private async Task<WireClient> EnterAsync()
    {
        var player = await NewPlayerAsync();
        await player.StartupAsync();
        await LookAsync(player);
        return player;
    }

    private async Task LookAsync(WireClient player)
    {
        board.Clear();
        Apply(
            (await player.DoAsync(new RequestMergeEventServiceGetOverview())).One<ResponseMergeEventServiceInitializeBoard>()
                .ResponseData);
    }

    /// <summary>
    /// Orders are replaced as a whole, but cells are merged in: positions that the update does not
    /// name keep their piece. Removing first lets Add accept a position that was occupied, and
    /// "empty" leaves it removed.
    /// </summary>
    private void Apply(MergeEventVO update)
    {
        orders = update.orders;
        foreach (var cell in update.cells)
        {
            board.Remove(cell.position);
            if (cell.content != "empty")
                board.Add(cell.position, cell.content);
        }
    }

    private ServerRequest Any(Random chance)
    {
        // A completable order is handed in one time in three. Otherwise the run goes on with other
        // moves, so that finished orders also lie around for a while.
        if (orders.Find(order => order.state == "completable") is { } done && chance.Next(3) == 0)
            return new RequestMergeEventServiceCompleteOrder(done.chestId);
        var twins = board.GroupBy(piece => piece.Value).Where(equal => equal.Count() > 1).Select(equal => equal.Take(2).ToArray())
            .ToArray();
        // Draws 0 to 3 have a chance of one in eight each. The other half merges two equal pieces,
        // or generates one if there are no twins. Next(-1, 42) yields -1 to 41, so -1, 0 and 41
        // miss the board.
        return chance.Next(8) switch
        {
            0 => new RequestMergeEventServiceGenerate([Generators[chance.Next(3)], Generators[chance.Next(3)]]),
            1 => new RequestMergeEventServiceDiscard(chance.Next(-1, 42)),
            2 => new RequestChestsServiceOpenChest("merge_kitchen_supplies"),
            3 => new RequestMergeEventServiceMove(chance.Next(-1, 42), chance.Next(-1, 42)),
            _ when twins.Length > 0 && twins[chance.Next(twins.Length)] is var pair =>
                new RequestMergeEventServiceMove(pair[0].Key, pair[1].Key),
            _ => new RequestMergeEventServiceGenerate([Generators[chance.Next(3)]]),
        };
    }
}
