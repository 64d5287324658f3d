using Tessary.World.Features;

namespace Tessary.World.Tests.Features;

public sealed class WonderHelpTests() : WorldTest(StartingWorld.Advanced)
{
    [Fact]
    public async Task Who_finishes_a_wonder_pays_only_the_shards_it_needs_and_all_helpers_get_prizes()
    {
        var (owner, first, last) = (await NewPlayerAsync(), await NewPlayerAsync(), await NewPlayerAsync("elves"));
        var design = await BeginAsync(owner, missing: 31);
        await first.StockAsync();
        World.Grant(first.Guest.playerId, Resources.Knowledge, 20);
        World.Grant(last.Guest.playerId, WonderDesigns.ShardsOf(design), 9);
        var shards = (await last.StockAsync())[WonderDesigns.ShardsOf(design)];

        await first.DoAsync(new RequestAncientWonderServiceInvestKnowledgePoints(owner.Guest.playerId, design.BaseName, 20));
        var finished = await last.DoAsync(
            new RequestAncientWonderServiceInvestKnowledgePointsBasedOnRuneShards(owner.Guest.playerId, design.BaseName, 9));

        Assert.Equal(shards - 1, finished.Stock()[WonderDesigns.ShardsOf(design)]);
        Assert.NotEmpty(finished.One<ResponseAncientWonderServiceShowHelpReward>().ResponseData);
        World.Visit(
            first.Guest.playerId, turn => Assert.Equal(
                Wonders.PrizeOf(0)!.Value.Rewards,
                Assert.Single(turn.City.PrizesOwed, owed => owed.Prize == Prize.AncientWonder).Rewards));

        // The client has already deducted the points, so a refusal must tell what the player still has.
        var late = await last.SendAsync(
            new RequestAncientWonderServiceInvestKnowledgePoints(owner.Guest.playerId, design.BaseName, 1));
        Assert.Equal("Not needed", RefusalIn(late).title);
        Assert.Equal(shards - 1, late.Stock()[WonderDesigns.ShardsOf(design)]);
    }

    [Fact]
    public async Task Everybody_sees_how_much_a_wonder_still_needs_after_another_player_or_its_owner_gave_points()
    {
        var (owner, giver, watcher) = (await NewPlayerAsync(), await NewPlayerAsync(), await NewPlayerAsync());
        var design = await BeginAsync(owner, missing: 31);
        await giver.StockAsync();
        await watcher.StartupAsync();
        using var socket = await WireSocket.ConnectAsync(watcher);

        foreach (var (player, missing) in new[] { (giver, 30), (owner, 29) })
        {
            World.Grant(player.Guest.playerId, Resources.Knowledge, 1);
            await player.DoAsync(new RequestAncientWonderServiceInvestKnowledgePoints(owner.Guest.playerId, design.BaseName, 1));

            var told = watcher.Decode(await socket.ReceiveBatchAsync()).One<ResponseAncientWonderServicePhaseUpdated>();
            var phase = Assert.IsType<ResearchPhaseVO>(told.ResponseData.Single(each => each.entityBaseName == design.BaseName));
            Assert.Equal((owner.Guest.playerId, missing),
                (phase.playerId, phase.requiredKnowledgePoints - phase.investedKnowledgePoints));
        }
    }

    [Fact]
    public async Task A_computer_run_player_builds_the_next_levels_and_then_needs_knowledge_again()
    {
        var player = await NewPlayerAsync();
        var neighbour = Locals.IdAt(3);
        WonderPhase PhaseAfter(int days)
        {
            Pass(days * Wonders.Day);
            WonderPhase? phase = null;
            World.Visit(player.Guest.playerId, turn => phase = turn.For(neighbour).City.WonderPhases["Wonder2"]);
            return phase!;
        }

        void Give(int points) => World.Visit(player.Guest.playerId, turn => Wonders.Invest(
            turn, neighbour, Blueprints.Get(turn.For(neighbour).City.People, "Wonder2").Design.BaseName, points));

        Give(1);
        Assert.True(PhaseAfter(days: 2) is { Level: 3, Missing: > 0 });
        Give(10_000);

        // The construction begins with the last point, however long ago the neighbour began to gather knowledge.
        Assert.Equal(3, PhaseAfter(days: 0).Level);

        // Level 4 takes runes, which the neighbour finds alone.
        Assert.Equal(4, PhaseAfter(days: 2).Level);
        Assert.True(PhaseAfter(days: 30) is { Level: 5, Missing: > 0 });
    }

    /// <summary>Leaves a number of knowledge points to the helpers of a wonder that both peoples know.</summary>
    private async Task<Design> BeginAsync(WireClient owner, int missing)
    {
        await owner.StockAsync();
        Design design = null!;
        World.Visit(owner.Guest.playerId, turn =>
        {
            design = Wonders.Known(turn.City).First(
                each => each.IsForAll && turn.City.WonderPhases[each.Key].Required > missing);
            var phase = turn.City.WonderPhases[design.Key];
            phase.Given = new() { [turn.PlayerId] = phase.Required - missing };
        });
        return design;
    }
}
