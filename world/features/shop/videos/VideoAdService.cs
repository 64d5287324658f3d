namespace Tessary.World.Features;

/// <summary>Gives rewards for watching videos. A video counts towards the daily limit as soon as it starts.</summary>
internal static class VideoAdService
{
    public static List<VideoAdVO> GetFeatures(Turn turn, RequestVideoAdServiceGetFeatures _) =>
        Videos.Describe(turn.City).ResponseData;

    public static void Start(Turn turn, RequestVideoAdServiceStart request) =>
        Videos.Begin(turn.City, VideoOffer.Get(request.featureId), request.context.adId);

    public static void Finish(Turn turn, RequestVideoAdServiceFinish request)
    {
        var offer = VideoOffer.Get(request.featureId);
        Videos.End(turn.City, offer, request.context.adId);
        switch (request.context)
        {
            case VideoAdResearchKpFinishContextVO research:
                GiveKnowledge(turn, offer, research.techId);
                break;
            case VideoAdVitalitySurgeFinishContextVO healing:
                Heal(turn, offer, healing.battleUnitTarget);
                break;
            case VideoAdBuildersBonusFinishContextVO builders:
                BuildersHelp.Extend(turn.City, builders.resourceId);
                break;
            default:
                GiveThanks(turn, offer);
                break;
        }
    }

    /// <summary>Gives the reward although the client had no video to show, because that is not the player's fault.</summary>
    public static void Bypass(Turn turn, RequestVideoAdServiceBypass request)
    {
        var offer = VideoOffer.Get(request.featureId);
        Videos.Begin(turn.City, offer, request.context.adId);
        if (offer.Id == VideoOffer.Builders)
        {
            // The player gets no reward, because the request does not say which resource the city should produce more of.
            Videos.TakeBack(turn.City, offer, request.context.adId);
            turn.Responses.Add(Videos.Describe(turn.City));
            return;
        }

        Videos.End(turn.City, offer, request.context.adId);
        switch (request.context)
        {
            case VideoAdResearchKpBypassContextVO research:
                GiveKnowledge(turn, offer, research.techId);
                break;
            case VideoAdVitalitySurgeBypassContextVO healing:
                Heal(turn, offer, healing.battleUnitTarget);
                break;
            default:
                GiveThanks(turn, offer);
                break;
        }
    }

    public static void Track(Turn turn, RequestVideoAdServiceTrack request)
    {
        if (request.context is VideoAdErrorContextVO)
            Videos.TakeBack(turn.City, VideoOffer.Get(request.featureId), null);
    }

    private static void GiveKnowledge(Turn turn, VideoOffer offer, string? technologyId)
    {
        Tell(turn, offer, turn.Give(offer.Rewards));
        Research.InvestUpTo(turn.City, technologyId, offer.Rewards.Sum(reward => reward.Amount));
        if (Technologies.Find(turn.City.People, technologyId) is { } technology)
            turn.Responses.Add(new ResponseResearchServiceInvest { ResponseData = ResearchRecords.Of(turn.City, technology) });
    }

    private static void Heal(Turn turn, VideoOffer offer, BattleUnitTargetVO target)
    {
        var remedy = InstantItem.Find(offer.Rewards[0].Id)!;
        if (!Array.Exists(Feature.All, feature => feature.UseOn(turn, remedy, target)))
            throw new RefusalException("Nobody to heal", "Your healers can only help those who fell in your last battle.");
    }

    private static void GiveThanks(Turn turn, VideoOffer offer)
    {
        if (offer.Id != VideoOffer.Incident)
            throw new RefusalException("Unknown video", "There are no videos for that.");
        TreasureHunts.Help(turn.City);
        Tell(turn, offer, turn.Give(Reward.Pool(Incidents.PoolOf(Research.ChapterOf(turn.City)))));
    }

    private static void Tell(Turn turn, VideoOffer offer, List<RewardVO> rewards) => turn.Responses.Add(
        new ResponseVideoAdServiceGetRewards { ResponseData = new VideoAdRewardVO { featureId = offer.Id, rewards = rewards } });
}
