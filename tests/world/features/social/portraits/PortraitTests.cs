using Tessary.World.Features;

namespace Tessary.World.Tests.Features;

public sealed class PortraitTests() : WorldTest(StartingWorld.HeadStart)
{
    [Fact]
    public async Task A_portrait_can_be_chosen_a_chapter_before_the_client_opens_it_and_is_listed_once()
    {
        const string General = "portrait_id_humans_general";
        var player = await NewPlayerAsync();
        Assert.Equal([General], UnlockedOnReaching(5));
        await player.DoAsync(new RequestPlayerProfileServiceSetPortraitId(General));

        Assert.Empty(UnlockedOnReaching(6));
        await player.DoAsync(new RequestPlayerProfileServiceSetPortraitId(General));

        List<string> UnlockedOnReaching(int chapter)
        {
            List<string> unlocked = [];
            World.Visit(player.Guest.playerId, turn =>
            {
                var keys = Technologies.All.Where(each => each.Chapter <= chapter).Select(each => each.Key).ToList();
                turn.City.Researched.UnionWith(keys);
                turn.Did(new Researched(keys[^1]));
                unlocked = turn.Responses.OfType<ResponsePlayerProfileServiceGetAllUnlockedAvatars>().Single().ResponseData;
            });
            return unlocked;
        }
    }
}
