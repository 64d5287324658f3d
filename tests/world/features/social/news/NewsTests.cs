namespace Tessary.World.Tests.Features;

public sealed class NewsTests() : WorldTest(StartingWorld.AfterTutorial)
{
    [Fact]
    public async Task Each_week_brings_the_players_who_are_in_the_game_another_page()
    {
        var player = await NewPlayerAsync();
        var latest = (await player.AskAsync(new RequestNewsServiceFetchNews())).ResponseData[0];

        Pass(7 * 86_400);
        var news = (await player.DoAsync(new RequestCityMapServiceUpdate())).One<ResponseNewsServiceFetchNews>().ResponseData;

        Assert.Equal(latest.id + 1, news[0].id);
    }
}
