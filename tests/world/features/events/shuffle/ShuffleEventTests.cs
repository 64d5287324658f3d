/*
 * Tests the shuffle event, in which a board is shown, shuffled and then opened package by package.
 * BoardAsync reads the board as the client sees it, and requests are checked against it and
 * against the player's stock. Where a test needs a certain board, it sets one up in the world
 * directly instead of playing up to it. Charges in the stock pay for the special powers, which are
 * asked for as chests.
 */
using Tessary.World.Features;

namespace Tessary.World.Tests.Features;

public sealed class ShuffleEventTests() : WorldTest(StartingWorld.Advanced, "shuffle_garden")
{
    [Fact]
    public async Task Closed_packages_keep_their_secret_until_they_are_opened_or_revealed()
    {
        var player = await NewPlayerAsync();
        await player.StartupAsync();
        var preview = await BoardAsync(player);
        // Before the shuffle the rewards are open to see, but no package can be opened yet.
        Assert.All(preview.packages, package => Assert.NotNull(package.reward));
        RefusalIn(await player.SendAsync(new RequestShuffleEventServiceOpenPackage(0)));

        var shuffled = (await player.DoAsync(new RequestShuffleEventServiceShuffle())).One<ResponseShuffleEventServiceShuffle>()
            .ResponseData;
        RefusalIn(await player.SendAsync(new RequestShuffleEventServiceShuffle()));
        // A reward sent along here would give the secret away, even if the client did not show it.
        Assert.All(shuffled.packages, package => Assert.Null(package.reward));

        var reply = await player.DoAsync(new RequestShuffleEventServiceOpenPackage(4));
        var board = reply.One<ResponseShuffleEventServiceUpdateShuffleEvent>().ResponseData;
        // Works in both directions: a revealed package must tell its reward, and one that is
        // merely closed must not.
        Assert.All(
            board.packages.Where(package => package.state == "hidden"),
            package => Assert.Equal(package.modifiers.Contains("revealed"), package.reward is not null));
    }

    [Fact]
    public async Task Hundreds_of_moves_leave_a_board_that_can_be_played_on_and_refusals_cost_nothing()
    {
        var player = await NewPlayerAsync();
        await player.StartupAsync();
        var chance = new Random(9);
        // "x" makes a chest that does not exist, so that unknown ids are tried as well.
        string[] chests = ["board", "exchange", "special_package_reveal", "special_package_double_reward",
            "special_package_shuffle", "x"];
        for (var move = 0; move < 250; move++)
        {
            // Stock and board are taken before the request. The board is kept as text so that the
            // comparison covers everything the client is told.
            var (before, board) = (await player.StockAsync(), WireJson.SerializeToString(await BoardAsync(player)));
            var reply = await player.SendAsync(chance.Next(4) switch
            {
                0 => new RequestShuffleEventServiceShuffle(),
                1 => new RequestChestsServiceOpenChest($"shuffle_garden_{chests[chance.Next(chests.Length)]}"),
                _ => new RequestShuffleEventServiceOpenPackage(chance.Next(-1, 10)),
            });
            var now = await BoardAsync(player);
            if (reply.OfType<ResponseExceptionServiceException>().Any())
            {
                Assert.Equal(before, await player.StockAsync());
                Assert.Equal(board, WireJson.SerializeToString(now));
                // Tokens are bought only after the checks, or the purchase would look like a
                // change made by the refusal. Without them the run could end in nothing but
                // refusals.
                if (before[EventChest.Currency] < 20)
                    await player.SendAsync(new RequestChestsServiceOpenChest("shuffle_garden_tokens_0"));
            }
            else if (reply.OfType<ResponseShuffleEventServiceUpdateShuffleEvent>().LastOrDefault() is { ResponseData: var told })
            {
                // The update in the reply must match what a fresh look shows, or the client would
                // go on with a wrong board.
                Assert.Equal(WireJson.SerializeToString(told), WireJson.SerializeToString(now));
            }

            // There must be a way on after every move, accepted or refused: a shuffle, or a
            // package in one of these two states.
            Assert.True(now.canShuffle || now.packages.Exists(package => package.state is "hidden" or "collected"));
        }
    }

    [Fact]
    public async Task A_full_charge_pays_for_one_use_and_never_grows_past_its_cap()
    {
        var player = await NewPlayerAsync();
        await player.StartupAsync();
        await player.DoAsync(new RequestShuffleEventServiceShuffle());
        var (id, cap, special, _, _) = ShuffleTheme.Powers[0];
        // One opening more than the cap: on the last round Math.Min(cap, cap + 1) is cap, so the
        // charge must stay where it was.
        for (var opened = 0; opened <= cap; opened++)
        {
            RefusalIn(await player.SendAsync(new RequestChestsServiceOpenChest("shuffle_garden_special_package_double_reward")));
            var board = await BoardAsync(player);
            // A board may be used up during the loop, and then the next one has to be shuffled
            // before a closed package can be found.
            if (board.canShuffle)
                await player.DoAsync(new RequestShuffleEventServiceShuffle());
            var closed = (await BoardAsync(player)).packages.FindIndex(package => package.state == "hidden");
            await player.DoAsync(new RequestShuffleEventServiceOpenPackage(closed));
            Assert.Equal(Math.Min(cap, opened + 1), (await player.StockAsync())[id]);
        }

        // The last opening may have finished the board, and a power is refused if there is nothing
        // for it to do.
        if ((await BoardAsync(player)).canShuffle)
            await player.DoAsync(new RequestShuffleEventServiceShuffle());
        await player.DoAsync(new RequestChestsServiceOpenChest($"shuffle_garden_{special}"));
        // The whole charge is spent. The entry may be missing from the stock by then, which counts
        // as zero.
        Assert.Equal(0, (await player.StockAsync()).GetValueOrDefault(id));
    }

    [Fact]
    public async Task A_full_charge_is_kept_if_there_is_nothing_left_to_do()
    {
        var player = await NewPlayerAsync();
        await player.StartupAsync();
        World.Visit(player.Guest.playerId, turn =>
        {
            // The board is mixed, with everything revealed and the doubling already on, so that
            // none of the powers has anything to add.
            turn.City.ShuffleBoard.Mix(turn.Chance);
            turn.City.ShuffleBoard.Packages.ForEach(package => package.IsRevealed = true);
            turn.City.ShuffleBoard.IsDouble = true;
        });
        foreach (var power in ShuffleTheme.Powers)
        {
            World.Grant(player.Guest.playerId, power.Id, power.Cap);

            RefusalIn(await player.SendAsync(new RequestChestsServiceOpenChest($"shuffle_garden_{power.Special}")));

            // A refusal must not take the charge, or the player would lose it for nothing.
            Assert.Equal(power.Cap, (await player.StockAsync())[power.Id]);
        }
    }

    [Fact]
    public async Task Every_third_board_is_lucky_and_shows_so_before_it_is_shuffled()
    {
        var player = await NewPlayerAsync();
        await player.StartupAsync();
        List<(int, int)> more = [];
        for (var number = 1; number <= 6; number++)
        {
            var preview = await BoardAsync(player);
            await player.DoAsync(new RequestShuffleEventServiceShuffle());
            // The extra amount is noted before and after the shuffle, because the preview must
            // already promise what the board will give.
            more.Add((MoreOn(preview), MoreOn(await BoardAsync(player))));
            // Lays out the next board at once, so that six boards pass without opening a package.
            World.Visit(player.Guest.playerId, turn => turn.City.ShuffleBoard.LayOut(turn.Chance));
        }

        Assert.Equal([(0, 0), (0, 0), (1, 1), (0, 0), (0, 0), (1, 1)], more);
    }

    [Fact]
    public async Task A_doubled_package_tells_what_it_gave_but_for_what_the_board_adds()
    {
        var player = await NewPlayerAsync();
        await player.StartupAsync();
        // Shuffles = 3 makes this a lucky board, which adds 1 to the reward. Beside the payback of
        // 4 lies a special, to show that it leaves the doubling alone.
        World.Visit(player.Guest.playerId, turn => turn.City.ShuffleBoard = new()
        {
            Packages =
            [
                new() { Reward = Reward.Of(EventChest.Payback, 4), State = ShufflePackage.Hidden },
                new() { Reward = new(ShuffleBoard.OfSpecial, ShuffleBoard.Reveal), State = ShufflePackage.Hidden },
            ],
            IsDouble = true,
            Shuffles = 3,
        });

        // A special cannot be doubled, and does not use the doubling up.
        await player.DoAsync(new RequestShuffleEventServiceOpenPackage(1));

        var given = (await player.DoAsync(new RequestShuffleEventServiceOpenPackage(0)))
            .One<ResponseShuffleEventServiceOpenPackage>().ResponseData;
        var board = await BoardAsync(player);

        // The player gets (4 + 1) * 2 = 10. The board shows 4 * 2 = 8 on the package and the extra
        // 1 separately.
        Assert.Equal(10, given.openedChestRewards[0].amount);
        Assert.Equal((8, 1), (board.packages[0].reward.amount, MoreOn(board)));
    }

    [Fact]
    public async Task What_is_left_of_the_second_currency_is_worth_nothing_in_the_next_event()
    {
        var player = await NewPlayerAsync();
        await player.StartupAsync();
        World.Visit(player.Guest.playerId, turn => turn.City.Stock.Add(ShuffleTheme.SecondCurrency, 9));
        Assert.Equal(9, (await player.StockAsync())[ShuffleTheme.SecondCurrency]);

        // Eight days take the player past the end of this event, and the login after that must
        // find the leftover gone.
        Pass(8 * 86_400);

        await player.StartupAsync();
        Assert.Equal(0, (await player.StockAsync()).GetValueOrDefault(ShuffleTheme.SecondCurrency));
    }

    /// <summary>
    /// Reads the first additional reward, which is there with amount 0 on ordinary boards too.
    /// </summary>
    private static int MoreOn(ShuffleEventVO board) => board.additionalPackageRewards[0].amount;

    private static async Task<ShuffleEventVO> BoardAsync(WireClient player) =>
        (await player.DoAsync(new RequestShuffleEventServiceGetOverview())).One<ResponseShuffleEventServiceGetOverview>()
            .ResponseData;
}
