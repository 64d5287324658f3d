namespace Tessary.World.Features;

internal static class SpireRoundsService
{
    public static List<SpireRoundVO> GetOverview(Turn turn, RequestSpireRoundsServiceGetOverview _)
    {
        var next = turn.Calendar.Next(Recurring.Spire);
        List<SpireRoundVO> rounds =
            [new ComingSpireRoundVO { index = next.Number, subtype = SpireTower.Spire,
                reappearsIn = (int)(next.Start - turn.Now) }];
        if (Climbing.Open(turn) is { } spire && turn.City.Climb is { } climb)
        {
            rounds.Add(new RunningSpireRoundVO
            {
                index = spire.Number,
                subtype = SpireTower.Spire,
                orbs = SpireRecords.RankingOf(turn).orbs,
                remainingTime = (int)(spire.End - turn.Now),
                lastCompletedPoint = new SpireLastCompletedPointVO { level = climb.Level, pointId = climb.Point - 1 },
            });
        }

        rounds.AddRange(turn.City.PastClimbs.Select((result, index) =>
        {
            var record = index == 0
                ? new LastSpireRoundVO { rewards = result.Rewards.ConvertAll(reward => reward.Record(turn.City)) }
                : new EndedSpireRoundVO();
            record.index = turn.Calendar.Find(result.Round).Number;
            record.subtype = SpireTower.Spire;
            record.orbs = result.Orbs;
            record.numParticipants = result.Participants;
            record.totalParticipants = result.Members;
            return record;
        }));
        return rounds;
    }
}
