using Tessary.World.Features;

namespace Tessary.World.Tests.Features;

public sealed class PortraitTests() : WorldTest(StartingWorld.HeadStart)
{
    [Fact]
    public async Task An_older_city_keeps_a_portrait_that_now_comes_a_chapter_later()
    {
        const string General = "portrait_id_humans_general";
        var player = await NewPlayerAsync();
        Reach(5);
        Assert.Equal([General], await UnlockedAsync());
        await player.DoAsync(new RequestPlayerProfileServiceSetPortraitId(General));

        Reach(6);
        Assert.Empty(await UnlockedAsync());
        await player.DoAsync(new RequestPlayerProfileServiceSetPortraitId(General));

        void Reach(int chapter) => World.Visit(player.Guest.playerId, turn => turn.City.Researched.UnionWith(
            Technologies.All.Where(each => each.Chapter <= chapter).Select(each => each.Key)));

        async Task<List<string>> UnlockedAsync() => (await player.DoAsync(new RequestStartupServiceGetData()))
            .One<ResponsePlayerProfileServiceGetAllUnlockedAvatars>().ResponseData;
    }
}
