using Tessary.World.Content;

namespace Tessary.World.Features;

internal sealed class VideosFeature : Feature
{
    public override IEnumerable<StaticTables.Table> Tables =>
    [
        StaticTables.Of("videoads.VideoAdCityIncidents", Incidents.Records()),
        StaticTables.Of("videoads.VideoAdRewards", VideoOffer.All.Select(offer => new VideoAdRewardVO
        {
            featureId = offer.Id, rewards = [.. offer.Rewards.Select(reward => reward.Record<RewardVO>((People?)null))],
        })),
        StaticTables.Of("effects.EffectConfigs", BuildersHelp.Effects()),
    ];

    public override IEnumerable<Pool> AddedPools => Incidents.Pools();

    public override void CatchUp(Turn turn)
    {
        if (turn.City.BuildersBonus?.Ends <= turn.Now)
            turn.City.BuildersBonus = null;
    }

    public override void StartUp(Turn turn, StartupVO data)
    {
        turn.Responses.Add(new ResponseVideoAdServiceGetBuildersBonusConfig { ResponseData = BuildersHelp.Configs() });
        turn.Responses.AddRange(Totals(turn));
    }

    public override IEnumerable<EffectVO> Effects(Turn turn) => BuildersHelp.Running(turn.City);

    public override IEnumerable<ServerResponse> Totals(Turn turn) => [Videos.Describe(turn.City)];
}
