/*
 * Compares the money and supplies that an answer names with what the stock has gained. Each entry
 * of Gifts sets up its own preconditions, takes the gift and returns the rewards told. The test
 * plays each one three times for the same player, with empty, full and nearly full stores. A gift
 * must therefore be repeatable, which is why the entries reset claims, days and counts before they
 * begin.
 */
using Tessary.World.Features;
using Tessary.World.Game;

namespace Tessary.World.Tests.Features;

/// <summary>What an answer says is what the city has more, whether there is room in the stores or not.</summary>
public sealed class PaidInFullTests() : WorldTest(StartingWorld.Advanced)
{
    private static readonly string[] Limited = [Resources.Money, Resources.Supplies];

    /// <summary>Each plays one gift and says what the player was told of it.</summary>
    private static readonly (string Gift, Func<Turn, IEnumerable<RewardVO>> Take)[] Gifts =
    [
        ("prizes after an absence", turn =>
        {
            turn.Owe(Prize.Season, Reward.Of(Resources.Money, 500_000), Reward.Flexible("supplies"));
            PostStartupService.GetPostStartupData(turn, new());
            // This reward is not returned by the call but sent along as a response of its own, so
            // it is picked out of the turn.
            return turn.Responses.OfType<ResponseSeasonPassServiceGetSeasonPassEndReward>().Single().ResponseData;
        }),
        ("levels of the season", turn =>
        {
            turn.City.Stock.Add(SeasonQuests.Experience, SeasonLevel.Total);
            turn.City.SeasonPlay.HasPass = true;
            // Without this, the second and third round would find the levels already claimed.
            turn.City.SeasonPlay.Claimed.Clear();
            return Enumerable.Range(1, SeasonLevel.All.Length).SelectMany(level => SeasonPass.Claim(turn, level, 0)).ToList();
        }),
        ("packages", turn => Pack.All.SelectMany(pack =>
        {
            turn.City.Receipts.Add(new Receipt(1, pack.Id, 0));
            PlayMoney.Consume(turn, 1);
            // Here what was told is worked out from the pack itself, for the chapter the city is
            // in.
            return pack.Rewards.Select(reward => Payout.InChapter(reward, turn.City).Record(turn.City));
        }).ToList()),
        ("mystery chests", turn => SpireRewards.Rarities.SelectMany(rarity => Enumerable.Range(0, 20).SelectMany(_ =>
        {
            turn.City.Climb!.Chests.Add(new(1, rarity.Id));
            return SpireService.OpenMysteryChest(turn, new(1));
        })).ToList()),
        ("neighbours' thanks", turn =>
        {
            turn.City.HelpChests = 20;
            return Enumerable.Range(0, 20).SelectMany(_ => Helping.OpenChest(turn)).ToList();
        }),
        ("tomes", turn => Enumerable.Range(0, 3).SelectMany(choice =>
        {
            Inventory.Add(turn.City, Inventory.Kits, "tome_trade");
            return RewardSelectionKitService.ChooseOne(
                turn, new(turn.City.Inventory.Find(item => item.SubType == "tome_trade")!.Id, choice));
        }).ToList()),
        ("quests", turn => turn.City.Quests.Where(quest => quest.Kind is Story).ToList().SelectMany(quest =>
        {
            // Sets each count to its goal. A quest that still isn't done is skipped and adds
            // nothing to either side.
            quest.Counts = [.. quest.Goals.Select(goal => goal.Amount)];
            return Quests.IsDone(turn, quest) ? Quests.Finish(turn, quest) : [];
        }).ToList()),
        ("daily gifts", turn => Enumerable.Range(0, 7).SelectMany(day =>
        {
            (turn.City.LastGiftDay, turn.City.GiftsCollected) = (0, day);
            // Each round pretends that the last gift was long ago and that so many were collected,
            // so all seven gifts of the row come up.
            return DailyGift.Collect(turn);
        }).ToList()),
    ];

    [Fact]
    public async Task Every_gift_brings_what_its_answer_says()
    {
        var player = await NewPlayerAsync();
        await player.StartupAsync();
        await player.AskAsync(new RequestSpireServiceGetData());
        List<string> wrong = [];
        foreach (var (gift, take) in Gifts)
        {
            // Empty stores first, then full ones, then some with a little room.
            foreach (var room in (int[])[int.MaxValue, 0, 100])
            {
                World.Visit(player.Guest.playerId, turn =>
                {
                    var city = turn.City;
                    // With a cap of 1000, the three rounds start at 0, 1000 and 900. The largest
                    // int would give a negative stock, so it is held at 0.
                    foreach (var id in Limited)
                        city.Stock.Add(id, Math.Max(0, Treasury.CapsOf(city)[id] - room) - city.Stock[id]);
                    var before = Limited.ToDictionary(id => id, id => city.Stock[id]);
                    // Building the lookup takes the gift to its end before the stock is read. A
                    // resource that wasn't told gives an empty group, whose sum is 0.
                    var told = take(turn).ToLookup(reward => reward.subType, reward => reward.amount);
                    wrong.AddRange(
                        from id in Limited
                        where told[id].Sum() != city.Stock[id] - before[id]
                        select $"{gift} with room for {room}: {told[id].Sum()} {id} told, {city.Stock[id] - before[id]} booked");
                });
            }
        }

        Assert.True(wrong.Count == 0, string.Join("\n", wrong));
    }
}
