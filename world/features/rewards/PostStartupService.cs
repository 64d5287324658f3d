namespace Tessary.World.Features;

internal static class PostStartupService
{
    /// <summary>Called when the client has started and shows the city. Before that, the client cannot show prizes.</summary>
    public static void GetPostStartupData(Turn turn, RequestPostStartupServiceGetPostStartupData _)
    {
        turn.City.IsEntered = true;
        PayOwed(turn);
    }

    /// <summary>Called every few seconds while the player is in the game. Sends what the passing of time has changed.</summary>
    public static void PassTime(Turn turn)
    {
        Adventures.LetLeadersCollect(turn);
        PayOwed(turn);
        if (turn.City.OccasionsEnded.Count > 0)
            turn.Responses.Add(new ResponseSeasonalEventsServiceGetEvents { ResponseData = [.. SeasonalEvents.TellEnds(turn)] });
    }

    /// <summary>Gives the player all prizes that are waiting. Does nothing until the client shows the city.</summary>
    public static void PayOwed(Turn turn)
    {
        if (!turn.City.IsEntered)
            return;
        var owed = turn.City.PrizesOwed.FindAll(prize => prize.IsKnown);
        turn.City.PrizesOwed.RemoveAll(owed.Contains);
        turn.Responses.AddRange(owed.Select(prize => Announce(turn, prize, turn.Give(prize.Rewards))));
    }

    private static ServerResponse Announce(Turn turn, PrizeOwed owed, List<RewardVO> rewards) => owed.Prize switch
    {
        Prize.Tournament => new ResponseTournamentServiceGetTournamentReward { ResponseData = rewards },
        Prize.Spire => new ResponseSpireServiceGetRankingRewards { ResponseData = rewards },
        Prize.FellowshipAdventure => new ResponseMultiplayerEventServiceGetMultiplayerEventReward { ResponseData = rewards },
        Prize.EventEnd => new ResponseRoyalPassServiceSendRoyalPassEndRewards { ResponseData = rewards },
        Prize.SeasonDay => new ResponseSeasonPassServiceGetSeasonPassReward { ResponseData = rewards },
        Prize.Season => new ResponseSeasonPassServiceGetSeasonPassEndReward { ResponseData = rewards },
        Prize.EventLeague => EventLeagues.Announce(turn, owed, rewards),
        _ => new ResponseAncientWonderServiceShowHelpReward { ResponseData = rewards },
    };
}
