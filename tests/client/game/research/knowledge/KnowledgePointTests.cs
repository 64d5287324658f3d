/*
 * Checks how the client counts knowledge points between server answers and how it books instant
 * purchases for wonders. Send sets stock, cap and countdown as the server would, and Tick moves
 * time on. Intercept holds back requests, so the tests see what the client shows before any answer
 * arrives.
 */
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Game.Buildings.Wonders;
using Tessary.Client.Game.Research.Knowledge;
using Tessary.Client.Game.Shop.Premium;

namespace Tessary.Client.Tests.Game;

public sealed class KnowledgePointTests : EffectsFixture
{
    private IKnowledgePointDataProvider Knowledge => Client.Get<IKnowledgePointDataProvider>();

    /// <summary>
    /// With 3 of 10 points the countdown ends during the ticks: one point is added and one refresh
    /// is requested, however many ticks follow unanswered. At 10 of 10 nothing grows and nothing is
    /// requested.
    /// </summary>
    [Theory]
    [InlineData(3, 4, 1)]
    [InlineData(10, 10, 0)]
    public void A_due_point_shows_once_however_long_the_server_takes(int stock, int shown, int refreshes)
    {
        var batches = Intercept();
        StartCountdowns();
        Send(stock, cap: 10, nextIn: 3);

        Tick();
        Assert.Equal(stock, Knowledge.CurrentKnowledgePoints);
        Tick(6);

        Assert.Equal(shown, Knowledge.CurrentKnowledgePoints);
        Assert.Equal(
            refreshes, batches.SelectMany(batch => batch.Requests).OfType<RequestCityResourcesServiceGetResources>().Count());
    }

    [Fact]
    public void Points_spent_at_the_maximum_start_a_whole_countdown()
    {
        StartCountdowns();
        Send(stock: 9, cap: 10, nextIn: 2);
        Send(stock: 10, cap: 10, nextIn: 0);
        Tick(5);

        Hold("knowledge_points 4");
        Tick(5);

        // The full 3600 seconds start when the points are spent, and five ticks leave 3595. The 2
        // seconds from the first message must not be resumed.
        Assert.Equal((4, 3595), (Knowledge.CurrentKnowledgePoints, Knowledge.GetTimeUntilNextKnowledgePointInSeconds()));
    }

    [Fact]
    public void Only_a_cap_that_rises_is_announced()
    {
        List<int> announced = [];
        Client.Get<DoubleKnowledgePointsCastedSignal>().Listen(() => announced.Add(Knowledge.GetKnowledgePointCap()));

        foreach (var cap in (int[])[10, 20, 20, 10])
            Send(stock: 1, cap, nextIn: 60);

        // The first cap of 10 is a starting value, 10 to 20 is a rise, 20 to 20 is no change and
        // 20 to 10 is a fall, which leaves one announcement.
        Assert.Equal([20], announced);
    }

    [Fact]
    public void Points_for_a_wonder_are_paid_and_credited_at_once()
    {
        List<string> calls = [];
        Play<IAncientWondersModelFaker>(calls);
        Play<IAWHelpModelDataProvider>()
            .Answer("GetCurrentPlayer", Actor.Of<IAWHelpOtherPlayerModel>(calls).As<IAWHelpOtherPlayerModel>());
        // The fraction is dropped per point: 3.9 becomes 3, so five points cost 15 and 85 of 100
        // remain. Rounding the total of 19.5 would give another result.
        Inner<PremiumConstantsModel>().SetConstants([new() { feature_id = "aw_knowledge_point_cost", premium_price = 3.9 }]);
        Hold("premium 100");
        var batches = Intercept();
        var target = new AncientWonderKnowledgePointsDataVO();

        Client.Get<PurchaseInstantKPForAWCommand>().Execute(5, target, null!, "Wonder");
        Assert.Equal(85, Resources.GetResourceByType(Premium));
        // The empty first argument is the null passed to the command. Both calls are recorded
        // before any tick, so the credit does not wait for the server.
        Assert.Equal(["FakeReduceSpendingLimit(5)", "FakeAddKpToResearchPhase(, 5, Wonder)"], calls);

        Tick(2);
        var sent = Assert.IsType<RequestCityResourcesServiceBuyInstantAwKp>(batches.Single().Requests.Single());
        Assert.Equal((5, "KNOWLEDGE_POINTS_ANCIENT_WONDER", target), (sent.knowledgePoints, sent.type, sent.target));
    }

    /// <summary>
    /// producingTime is 3600, so a countdown that starts afresh lasts an hour, whatever nextIn
    /// says.
    /// </summary>
    private void Send(int stock, int cap, int nextIn) => Receive(new ResponseCityResourcesServiceGetResources
    {
        ResponseData =
            new() { strategy_points = new() { currentSP = stock, maxSP = cap, nextSpIn = nextIn, producingTime = 3600 } },
    });
}
