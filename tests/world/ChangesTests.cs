using Tessary.World.Features;
using Tessary.World.Game;
using Tessary.World.Storage;

namespace Tessary.World.Tests;

/// <summary>What the world tells a client that stays in the game for a long time.</summary>
public sealed class ChangesTests() : WorldTest(StartingWorld.Advanced)
{
    private const int Hour = 3600;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task What_ends_by_the_clock_alone_arrives_unasked_and_once(bool isDiskFullMeanwhile)
    {
        var player = await NewPlayerAsync();
        await player.StartupAsync();
        await player.DoAsync(new RequestPostStartupServiceGetPostStartupData());
        using var socket = await WireSocket.ConnectAsync(player);
        World.Visit(player.Guest.playerId, turn =>
            turn.City.Quests.Find(quest => quest.Kind.CanBeDeclined)!.OpensAt = turn.Now + 60);
        Assert.True(await HearsOfQuestsAsync());

        Pass(30);
        Assert.False(await HearsOfQuestsAsync());

        World.Faults.FullDisk = isDiskFullMeanwhile;
        Pass(30);
        if (isDiskFullMeanwhile)
        {
            Assert.Throws<DiskFullException>(() => World.Visit(player.Guest.playerId, PostStartupService.PassTime));
            World.Faults.FullDisk = false;
            Pass(30);
        }

        Assert.NotEmpty(player.Decode(await socket.ReceiveBatchAsync()).OfType<ResponseQuestServiceGetUpdates>());
        Assert.False(await HearsOfQuestsAsync());

        async Task<bool> HearsOfQuestsAsync() => (await player.SendAsync(new RequestCityMapServiceUpdate()))
            .OfType<ResponseQuestServiceGetUpdates>().Any();
    }

    [Fact]
    public async Task A_client_that_stays_for_a_fortnight_knows_as_much_as_one_that_starts_anew()
    {
        var player = await NewPlayerAsync();
        var id = player.Guest.playerId;
        await player.StartupAsync();
        World.Visit(id, turn =>
        {
            Membership.Enter(turn, turn.Player, turn.Players.FindFellowship(7)!);
            turn.City.Kettle.Potions.Add(new Potion(1, "coins", 0.1, Hour, false, turn.Now + Hour));
            turn.City.BuildersBonus = new BuildersBonus("money", turn.Now + 8 * Hour);
        });
        await player.StartupAsync();
        Dictionary<Type, (long Time, byte[] Content)> known = [];
        World.Visit(id, turn => Learn(Changes.Everything(turn), turn.Now));

        for (var step = 1; step <= 60; step++)
        {
            // Spent goods must not be taken for a countdown.
            var seconds = step % 2 == 0 ? 12 * Hour + step : step;
            World.Visit(id, turn => turn.City.Stock.Add("marble", -(step % 2) * seconds));
            Pass(seconds);

            var news = await player.SendAsync(new RequestCityMapServiceUpdate());

            World.Visit(id, turn =>
            {
                Learn(news, turn.Now);
                Assert.All(Totals(Changes.Everything(turn)), total =>
                {
                    var (time, content) = known[total.GetType()];
                    Assert.True(
                        Changes.IsSame(content, ServerResponseWriter.Write([total]), turn.Now - time), total.GetType().Name);
                });
            });
        }

        void Learn(List<ServerResponse> told, long now)
        {
            foreach (var total in Totals(told))
            {
                total.RequestId = 0;
                known[total.GetType()] = (now, ServerResponseWriter.Write([total]));
            }
        }

        // Leaves out responses that describe only one of several buildings or events.
        static IEnumerable<ServerResponse> Totals(List<ServerResponse> told) => told.Where(each => each
            is not (ResponseCityMapServiceReset or ResponseCityProductionServiceGetProductionQueue
                or ResponseChestsServiceGetEventChestRotation));
    }
}
