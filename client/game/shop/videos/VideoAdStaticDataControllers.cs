/*
 * Hands two tables of static data to the config model: the city incident quests and the video ad
 * rewards. The incidents go through the startup controller, while the rewards use the general one
 * and define how a diff is applied to their rows.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Game.Shop.Videos;

public sealed class VideoAdCityIncidentsStaticDataController(IVideoAdConfigModelManipulator manipulator)
    : StartupStaticDataController<VideoAdCityIncidentVO>(StaticDataConfiguration.VIDEO_AD_CITY_INCIDENTS)
{
    protected override void SetStartupConfigModelInternal(List<VideoAdCityIncidentVO> rows) =>
        manipulator.SetCityIncidentQuests(rows);
}

public sealed class VideoAdRewardsStaticDataController(IVideoAdConfigModelManipulator manipulator)
    : StaticDataController<VideoAdRewardVO>(StaticDataConfiguration.VIDEO_AD_REWARDS)
{
    protected override void SetConfigModelInternal(List<VideoAdRewardVO> rows) => manipulator.SetVideoAdRewards(rows);

    /// <summary>
    /// Rows of the diff are matched to existing ones by featureId.
    /// </summary>
    protected override void PatchManifestDiffInternal(List<VideoAdRewardVO> voList, List<VideoAdRewardVO> diff) =>
        ApplyDiffAndIfNewAdd(voList, diff, row => row.featureId);
}
