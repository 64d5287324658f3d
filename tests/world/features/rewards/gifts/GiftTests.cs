/*
 * Checks that the daily gift can be collected once, is refused after that, and comes back when the
 * time told in the answer has passed.
 */
namespace Tessary.World.Tests.Features;

public sealed class GiftTests() : WorldTest(StartingWorld.AfterTutorial)
{
    [Fact]
    public async Task There_is_one_gift_a_day()
    {
        var player = await NewPlayerAsync();
        Pass(86_400);
        var gift = (await player.AskAsync(new RequestDailyGiftServiceGetDailyGift())).ResponseData;
        Assert.False(gift.collected);

        var reply = await player.DoAsync(new RequestDailyGiftServiceCollectDailyGift());

        Assert.Equal("money", Assert.Single(reply.One<ResponseDailyGiftServiceCollectDailyGift>().ResponseData).subType);
        var next = reply.One<ResponseDailyGiftServiceUpdateDailyGifts>().ResponseData;
        Assert.True(next.collected);
        Assert.Equal(14_000, RefusalIn(await player.SendAsync(new RequestDailyGiftServiceCollectDailyGift())).code);
        // Waits exactly as long as the answer said, so this also proves that remainingTime leads
        // to the next gift and not to a moment before it.
        Pass(next.remainingTime);
        Assert.False((await player.AskAsync(new RequestDailyGiftServiceGetDailyGift())).ResponseData.collected);
    }
}
