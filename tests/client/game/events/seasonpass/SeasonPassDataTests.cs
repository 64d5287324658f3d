/*
 * Checks how levels, claims and card movements are worked out from plain data, without opening
 * windows. The constructor sets a small table of levels, Begin delivers a season as a service
 * response, Hold sets the petals, and the provider is then asked for the result. A test that skips
 * Begin has levels but no season. Card movements need none of this and come from a view data
 * provider made on the spot.
 */
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Game.Events.SeasonPass;
using Tessary.Client.Game.Resources.BasicValues;

namespace Tessary.Client.Tests.Game;

public sealed class SeasonPassDataTests : CityTest
{
    private readonly ISeasonPassDataProvider season;

    public SeasonPassDataTests()
    {
        Play<IBasicValuesModelDataProvider>().Answer("GetSeasonPassBlessingCost", 500);
        season = Client.Get<ISeasonPassDataProvider>();
        // The season_joy entries count as levels 1, 2 and 3, and the season_dreams entry is passed
        // over. Costs add up: level 2 starts at 100 petals and level 3 at 100 + 150 = 250. Each
        // further 500, the blessing cost above, adds a level, so 750 gives level 4 and 1250 level
        // 5.
        Client.Get<ISeasonPassLevelModelDataManipulator>().SetLevels(
        [
            Level("season_joy", 0), Level("season_dreams", 0), Level("season_joy", 100, rewards: 2),
                Level("season_joy", 150, requiresPass: true),
        ]);
    }

    /// <summary>
    /// Progress counts from the start of the current level: 249 petals are 149 of the 150 that lead
    /// from level 2 to 3.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 0f)]
    [InlineData(99, 1, 0.99f)]
    [InlineData(100, 2, 0f)]
    [InlineData(249, 2, 149 / 150f)]
    [InlineData(250, 3, 0f)]
    [InlineData(749, 3, 499 / 500f)]
    [InlineData(750, 4, 0f)]
    [InlineData(1250, 5, 0f)]
    public void A_level_is_reached_at_the_end_of_its_range_and_blessings_go_on_from_the_last(
        int petals, int level, float progress)
    {
        Begin();
        Hold($"season_xp {petals}");

        Assert.Equal(level, season.GetCurrentLevelId());
        Assert.Equal(progress, season.GetXpProgressForLevel(level + 1), 5);
        Assert.Equal(level >= 3, season.HasReachedSeasonBlessings());
    }

    [Fact]
    public void One_reward_of_each_level_can_be_claimed_and_some_only_with_the_pass()
    {
        // The map leads from a level to the index of the reward taken there, so at level 2 the
        // second reward is claimed and the first is lost. With 300 petals level 3 is reached but
        // needs the pass, and level 4 is not in the table.
        Begin(claimed: new() { [2] = 1 });
        Hold("season_xp 300");
        Assert.Equal(
            [RewardClaimState.Claimable, RewardClaimState.ClaimedOther, RewardClaimState.ClaimedThis,
                RewardClaimState.Unavailable, RewardClaimState.Undefined],
            [State(1, 0), State(2, 0), State(2, 1), State(3, 0), State(4, 0)]);
        Assert.Equal(1, season.GetNextRewardToClaim());

        // The 300 petals still count; only the season is delivered again, with other claims.
        Begin(claimed: new() { [1] = 0, [2] = 1 });
        Assert.Null(season.GetNextRewardToClaim());

        Begin(claimed: new() { [1] = 0, [2] = 1 }, hasPass: true);
        Assert.Equal((3, RewardClaimState.Claimable), (season.GetNextRewardToClaim(), State(3, 0)));

        RewardClaimState State(int level, int reward) => season.GetRewardClaimState(level, reward);
    }

    [Fact]
    public void Without_a_season_there_is_nothing_to_reach_or_to_claim()
    {
        Hold("season_xp 300");

        Assert.Equal(
            (0, null, false), (season.GetCurrentLevelId(), season.GetNextRewardToClaim(), season.HasReachedSeasonBlessings()));
        Assert.Equal(
            (null, null, null), (season.GetDailyChestId(), season.GetSeasonPassEventProperty(), season.GetMostRecentSeason()));
    }

    [Fact]
    public void A_season_that_is_over_still_lends_its_looks()
    {
        Begin(state: "last");

        Assert.False(season.IsSeasonActive());
        Assert.Equal("season_joy", season.GetMostRecentSeason()!.SubType);
    }

    /// <summary>
    /// The first text lists quest ids in their present order, the second the id in each card's
    /// slot, with -1 for an empty one. In the second row quest 2 sits in slot 1 and now comes
    /// first, hence 1&gt;0, while the empty slot 0 gets the place left over, 3. Cards that stay put
    /// are not listed.
    /// </summary>
    [Theory]
    [InlineData("1 2 3 4", "1 2 3 4", "")]
    [InlineData("2 3 4", "-1 2 3 4", "0>3 1>0 2>1 3>2")] // the first was collected
    [InlineData("3 4", "-1 -1 3 4", "0>2 1>3 2>0 3>1")] // two at once: no card is given away twice
    [InlineData("2 1 3 4", "1 2 3 4", "0>1 1>0")] // one was accomplished
    [InlineData("5 6 7 8", "1 2 3 4", "")] // a new day: nothing to move
    public void Cards_move_to_where_their_quests_are_now(string latest, string slots, string movements)
    {
        var moved = new SeasonPassQuestViewDataProvider().GetCardMovements(Ids(latest), Ids(slots));

        // Sorted by slot, because the order of the pairs is no part of what is checked.
        Assert.Equal(movements, string.Join(' ', moved.OrderBy(each => each.Key).Select(each => $"{each.Key}>{each.Value}")));

        static List<int> Ids(string text) => [.. text.Split(' ').Select(int.Parse)];
    }

    private static SeasonPassLevelVO Level(string season, int cost, bool requiresPass = false, int rewards = 1) => new()
    {
        subtype = season,
        requiredXp = cost,
        requiresPass = requiresPass,
        rewards = [.. Enumerable.Repeat(new RewardVO { type = "good", subType = "marble", amount = 5 }, rewards)],
    };

    /// <summary>
    /// Can be called again within a test to replace the season's state, as the event id stays the
    /// same. Of the states used here, running makes the season active and last does not.
    /// </summary>
    private void Begin(Dictionary<int, int>? claimed = null, bool hasPass = false, string state = "running") =>
        Receive(new ResponseSeasonalEventsServiceGetEvents
        {
            ResponseData =
            [
                new SeasonalEventVO
                {
                    eventId = 3,
                    type = "seasonPass",
                    subType = "season_joy",
                    state = state,
                    remainingTime = 5000,
                    properties = [new SeasonPassPropertyVO { claimedLevels = claimed, hasSeasonPass = hasPass }],
                },
            ],
        });
}
