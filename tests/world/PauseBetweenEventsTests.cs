namespace Tessary.World.Tests;

public sealed class PauseBetweenEventsTests() : WorldTest(StartingWorld.Advanced, "tile_amuni")
{
    protected override TimeSpan PauseBetweenEvents => TimeSpan.FromMinutes(1);

    [Fact]
    public async Task Players_hear_of_one_event_after_the_other()
    {
        var player = await NewPlayerAsync();
        Assert.Equal(["tileEvent"], New(await player.StartupAsync()));
        await player.DoAsync(new RequestPostStartupServiceGetPostStartupData());
        var spire = await player.DoAsync(new RequestSpireStateServiceGetState());
        Assert.Equal("unavailable", spire.One<ResponseSpireStateServiceUpdateState>().ResponseData.state);

        Pass(59);
        Assert.Equal(["tileEvent"], New(await player.StartupAsync()));
        string[] others = ["seasonPass", "tournament", "spireEvent", "challengeEvent"];
        foreach (var number in Enumerable.Range(1, others.Length))
        {
            Pass(number == 1 ? 1 : 60);
            var heard = New(await player.StartupAsync());
            Assert.Equal(others.Take(number).Append("tileEvent").Order(), heard);
        }
    }

    private static string[] New(StartupVO startup) =>
        [.. startup.seasonal_events.Cast<SeasonalEventVO>().Where(each => each.state == "new").Select(each => each.type).Order()];
}
