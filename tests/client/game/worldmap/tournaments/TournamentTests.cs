/*
 * Checks how the client's tournament models turn server responses into points, chests, scores and
 * provinces. The constructor stubs two providers, hands over three chests and then starts a
 * tournament through Run. Each test feeds in responses or calls manipulators and commands, and
 * reads the outcome mostly through the three data provider properties. xUnit creates a new
 * instance for each case, so this setup runs again before every one.
 */
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.WorldMap.Provinces;
using Tessary.Client.Game.WorldMap.Tournaments;

namespace Tessary.Client.Tests.Game;

public sealed class TournamentTests : CityTest
{
    /// <summary>
    /// A field, because one test withdraws the permission to contribute midway.
    /// </summary>
    private readonly Actor progression;

    public TournamentTests()
    {
        progression = Play<IFellowshipProgressionDataProvider>()
            .Answer("CanContributeToTournamentProgress", true).Answer("ShouldDisplayFellowshipProgressTournamentUI", true);
        // The test of the province time counts on this factor.
        Play<IEffectsModelDataProvider>().Answer("GetEffectFactor", 0.5f);
        // The chests go in out of order, 500 before 250, yet the tests expect them sorted. Until
        // Run has started a tournament the list stays empty, as the next line checks.
        Client.Get<ITournamentCheckpointsManipulator>().SetCheckpointVos([.. Chests((100, false), (500, false), (250, false))]);
        Assert.Empty(Checkpoints.GetAllCheckpoints());
        Run();
    }

    private ITournamentDataProvider Tournament => Client.Get<ITournamentDataProvider>();

    private ITournamentProvinceOverviewDataProvider Overview => Client.Get<ITournamentProvinceOverviewDataProvider>();

    private ITournamentCheckpointsDataProvider Checkpoints => Client.Get<ITournamentCheckpointsDataProvider>();

    /// <summary>
    /// The chests stand at 100, 250 and 500. With 260 points the last one reached is 250, so 10
    /// count towards the next, and the stretch is 500 - 250 = 250 long. Beyond the last chest 700
    /// gives 700 - 500 = 200 of 200, a full bar, with 0 as the next total.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 100, 100, false)]
    [InlineData(99, 99, 100, 100, false)]
    [InlineData(100, 0, 250, 150, false)]
    [InlineData(260, 10, 500, 250, false)]
    [InlineData(700, 200, 0, 200, true)]
    public void The_bar_runs_from_the_last_chest_to_the_next(int total, int current, int next, int needed, bool isCompleted)
    {
        Receive(new ResponseTournamentServiceUpdateTournamentPoints { ResponseData = total });

        Assert.Equal(
            (current, next, needed, isCompleted),
            (Tournament.GetCurrentPointsForCheckpoint(), Tournament.GetNextCheckpointTotalPoints(),
                Tournament.GetNeededPointsToNextCheckpoint(), Tournament.HasCompletedAllCheckpoints()));

        // Without the permission, points already received read as 0, but the needed points fall
        // back to 100.
        progression.Answer("CanContributeToTournamentProgress", false);
        Assert.Equal(
            (0, 0, 0, 100),
            (
                Tournament.GetTournamentPoints(), Tournament.GetCurrentPointsForCheckpoint(),
                Tournament.GetNextCheckpointTotalPoints(),
                Tournament.GetNeededPointsToNextCheckpoint()));
    }

    [Fact]
    public void Bonus_chests_come_after_the_others_and_take_the_place_of_one_with_the_same_points()
    {
        Client.Get<ITournamentCheckpointsManipulator>()
            .SetCheckpointVos([.. Chests((100, false), (250, false), (600, true), (250, true))]);

        // Four chests went in and three come out, since the bonus chest at 250 replaces the plain
        // one. Deltas are distances between neighbours, such as 600 - 250 = 350. A chest is
        // reached at exactly its points, so 600 has no next one.
        Assert.Equal([100, 250, 600], Checkpoints.GetAllCheckpoints().Select(each => each.Points));
        Assert.Equal([250, 600], Checkpoints.GetBonusCheckpoints().Select(each => each.Points));
        Assert.Equal([100, 150, 350], Checkpoints.GetAllCheckpoints().Select(Checkpoints.GetPointsDelta));
        Assert.Equal(250, Checkpoints.GetReachedCheckpoint(599)?.Points);
        Assert.Null(Checkpoints.GetNextCheckpoint(600));
    }

    [Fact]
    public void An_overview_counts_what_the_fellows_won_and_what_was_spent_from_the_archive()
    {
        List<string> heard = [];
        Client.Get<TournamentPointsUpdatedSignal>().Listen(() => heard.Add("points"));
        Client.Get<TournamentOverviewUpdatedSignal>().Listen(() => heard.Add("overview"));

        Receive(new ResponseTournamentServiceGetTournamentOverview
        {
            ResponseData = new()
            {
                contributors = [.. ((int[])[40, 25, 25]).Select((score, index) => new TournamentContributorVO
                {
                    player = new() { player_id = index + 1 }, score = score,
                })],
                pointsArchiveSpent = new() { points = 25 },
            },
        });

        Assert.Equal(["points", "overview"], heard);
        // The archive counts too: 40 + 25 + 25 from the fellows and 25 spent.
        Assert.Equal(115, Tournament.GetTournamentPoints());
        // Read twice, because a second call must not add the archive's entry again. That entry has
        // rank 0 and comes before fellows with the same score, who still get separate ranks, 2 and
        // 3.
        for (var i = 0; i < 2; i++)
            Assert.Equal(
                [(40, 1), (25, 0), (25, 2), (25, 3)],
                Overview.GetTournamentContributorsWithArchive().Select(each => (each.Score, each.Rank)));
        Assert.Empty(Tournament.GetRewards()!);
    }

    [Theory]
    [InlineData(6, 1, 0, TournamentProvinceState.FINISHED)]
    [InlineData(5, 1, 30, TournamentProvinceState.UPGRADING)]
    [InlineData(5, 1, 0, TournamentProvinceState.SELECTABLE)]
    [InlineData(0, 0, 0, TournamentProvinceState.SELECTABLE)]
    public void A_province_is_open_until_it_was_won_and_again_when_its_time_is_over(
        int level, int encounters, int seconds, TournamentProvinceState expected)
    {
        Receive(new ResponseTournamentServiceGetProvincesOverview
        {
            ResponseData = new()
            {
                maxEncounters = 1,
                provinces = [new() { level = level, encounters = encounters, upgradeTime = seconds, r = 3, q = 7 }],
            },
        });
        var province = Tournament.GetProvincesOverview()!.ProvincesProgresses[0];

        // The letters change places: r = 3 of the response becomes Q, and q = 7 becomes R.
        Assert.Equal(
            ((3, 7), expected), ((province.Coordinate.Q, province.Coordinate.R), Overview.GetTournamentProvinceState(province)));
        // One second more than the longest upgrade above; the countdown must stop at 0 and not go
        // below it.
        Wait(31);
        Assert.Equal(0, province.UpgradeTime);
    }

    /// <summary>
    /// Half of 5 is 2.5 and half of 7 is 3.5. The expected totals fit a bonus rounded to the
    /// nearest even number, 5 + 2 = 7 and 7 + 4 = 11; cutting off the fraction would give 10 for
    /// the second.
    /// </summary>
    [Theory]
    [InlineData(5, 7)]
    [InlineData(7, 11)]
    public void Bonuses_change_the_time_until_a_province_opens_by_whole_seconds(int seconds, int expected)
    {
        Client.Get<ITournamentManipulator>().SetTotalTournamentProvinceUpgradeTime(seconds);

        Assert.Equal(expected, Tournament.GetTotalTournamentProvinceUpgradeTime());
    }

    [Fact]
    public void What_is_shown_once_is_due_again_in_the_next_tournament()
    {
        Assert.False(Tournament.ShouldOpenBonusReachedDialog());
        Receive(new ResponseTournamentServiceUpdateTournamentPoints { ResponseData = 500 });
        Assert.True(Tournament.ShouldOpenBonusReachedDialog());

        Client.Get<ITournamentManipulator>().SaveBonusChestPopupShown();
        Assert.False(Tournament.ShouldOpenBonusReachedDialog());
        // Having shown the popup does not settle the chest animation, which is still due.
        Assert.True(Tournament.ShouldPlayChestAnimation());

        foreach (var past in Client.Get<ISeasonalEventsModelDataProvider>().GetSeasonalEvents().ToList())
            Inner<SeasonalEventsModel>().RemoveSeasonalEvent(past);
        // No points are sent again: the change from event 7 to 8 is enough to make the dialog due.
        Run(eventId: 8);
        Assert.True(Tournament.ShouldOpenBonusReachedDialog());
    }

    [Fact]
    public void A_province_that_is_hurried_opens_before_the_answer_comes()
    {
        var province = new TournamentProvince(
            new() { r = 12, q = 7, level = 2, player_encounters_amount = 1, total_encounters_amount = 1, remainingTime = 600 });
        // Must come before the command, so that the request is caught here. The province's new
        // state is then the client's own doing, without an answer.
        var sent = Intercept();

        Client.Get<RequestTournamentInstantUpgradeCommand>().Execute(province);

        var request = Assert.IsType<RequestTournamentServiceInstantUpgrade>(Assert.Single(sent).Requests[0]);
        Assert.Equal((12, 7), (request.r, request.q));
        Assert.Equal((0, true), (province.NumberOfCompletedEncounters, province.CanEnter));
    }

    private static IEnumerable<CheckpointVO> Chests(params (int Points, bool IsBonus)[] chests) =>
        chests.Select(chest => new CheckpointVO { points = chest.Points, bonus = chest.IsBonus, rewards = [] });

    private void Run(int eventId = 7) => Receive(new ResponseSeasonalEventsServiceGetEvents
    {
        ResponseData =
        [
            new SeasonalEventVO { eventId = eventId, type = "tournament", subType = "steel", name = "", state = "running",
                remainingTime = 1000 },
        ],
    });
}
