namespace Tessary.World.Tests.Features;

public sealed class VideoTests() : WorldTest(StartingWorld.Advanced)
{
    [Fact]
    public async Task A_video_pays_once_and_only_so_many_are_shown_a_day()
    {
        var player = await NewPlayerAsync();
        for (var left = 3; left > 0; left--)
        {
            var offer = await OfferAsync(player);
            Assert.Equal(left, offer.remaining);
            Assert.NotNull(RefusalIn(await player.SendAsync(Finish(offer.adId))));
            await player.DoAsync(new RequestVideoAdServiceStart(offer.featureId, new VideoAdContextVO { adId = offer.adId }));

            var reply = await player.DoAsync(Finish(offer.adId));

            Assert.Equal(3, Assert.Single(reply.One<ResponseVideoAdServiceGetRewards>().ResponseData.rewards).amount);
            Assert.NotNull(RefusalIn(await player.SendAsync(Finish(offer.adId))));
        }

        var last = await OfferAsync(player);
        Assert.Equal(0, last.remaining);
        Assert.NotNull(RefusalIn(await player.SendAsync(
            new RequestVideoAdServiceStart(last.featureId, new VideoAdContextVO { adId = last.adId }))));
        Pass(last.resetIn);
        Assert.Equal(3, (await OfferAsync(player)).remaining);
    }

    [Fact]
    public async Task The_client_is_told_how_far_a_video_has_brought_the_technology()
    {
        var player = await NewPlayerAsync();
        var technology = (await player.AskAsync(new RequestResearchServiceStart())).ResponseData
            .First(each => each.progress is { is_paid: false, currentSP: > 0 });
        var offer = await OfferAsync(player);
        await player.DoAsync(new RequestVideoAdServiceStart(offer.featureId, new VideoAdContextVO { adId = offer.adId }));

        var reply = await player.DoAsync(Finish(offer.adId, technology.id));

        Assert.Equal(
            technology.progress.currentSP + 3, reply.One<ResponseResearchServiceInvest>().ResponseData.progress.currentSP);
    }

    private static RequestVideoAdServiceFinish Finish(string adId, string technology = "none") =>
        new("research_kp", new VideoAdResearchKpFinishContextVO { adId = adId, provider = "practice", techId = technology });

    private static async Task<VideoAdVO> OfferAsync(WireClient player) =>
        (await player.DoAsync(new RequestVideoAdServiceGetFeatures())).One<ResponseVideoAdServiceGetFeatures>().ResponseData
            .Single(feature => feature.featureId == "research_kp");
}
