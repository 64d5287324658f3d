/*
 * Checks how a world's video rewards are merged into those of its market, matched by feature id.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData;
using Tessary.Client.Game.Shop.Videos;

namespace Tessary.Client.Tests.Game;

public sealed class VideoRewardTableTests
{
    [Fact]
    public void A_world_replaces_rewards_of_its_market_and_adds_its_own()
    {
        var controller = new VideoAdRewardsStaticDataController(null!);
        StaticDataDiffManifest market = new(null!, null), world = new(null!, null);
        List<VideoAdRewardVO> rows = [new() { featureId = "coins" }, new() { featureId = "research" }];
        List<VideoAdRewardVO> patch = [new() { featureId = "research" }, new() { featureId = "tools" }];
        market.SetStaticDataVOs(controller.GetType(), rows);
        world.SetStaticDataVOs(controller.GetType(), patch);

        // Patches the market's list in place: research is replaced at index 1, coins stays and
        // tools is appended. Checking for the same instance proves that the world's row replaces
        // the old one instead of being copied into it.
        controller.PatchManifestDiff(market, world);

        Assert.Equal(["coins", "research", "tools"], rows.Select(row => row.featureId));
        Assert.Same(patch[0], rows[1]);
    }
}
