namespace Tessary.World.Features;

/// <summary>Converts the state of wonders into records for the client.</summary>
internal static class WonderRecords
{
    public static List<AbstractPhaseVO> PhasesOf(Turn asker, Turn owner) =>
        [.. Wonders.Known(owner.City).Where(design => owner.City.WonderPhases.ContainsKey(design.Key))
            .Select(design => Of(asker, owner, design))];

    public static List<AncientWonderContributionVO> Contributions(Turn turn) =>
    [
        .. from helped in turn.City.WondersHelped
           let parts = helped.Split(':')
           let owner = turn.For(int.Parse(parts[0], System.Globalization.CultureInfo.InvariantCulture))
           let phase = owner.City.WonderPhases.GetValueOrDefault(parts[1])
           where phase is { IsComplete: false } && phase.Given.ContainsKey(turn.PlayerId)
           let building = owner.City.Buildings.Find(each => each.Blueprint.Design.Key == parts[1])
           where building is not null
           select new AncientWonderContributionVO
           {
               owner = PlayerRecords.Of(turn, owner.Player),
               contributedKPs = phase.Given[turn.PlayerId],
               cityEntityId = building.Id,
               ancientWonderId = building.BlueprintId,
               totalInvestedKPs = phase.Invested,
               requiredKPs = phase.Required,
               reward = RewardOf(turn, Place(owner.PlayerId, phase, turn.PlayerId)),
           },
    ];

    private static AbstractPhaseVO Of(Turn asker, Turn owner, Design design)
    {
        var phase = owner.City.WonderPhases[design.Key];

        // A wonder of the highest level has nothing left to research, so its last phase is shown as completed runes.
        AbstractPhaseVO record = phase.NeedsRunes || phase.Level > WonderDesigns.Levels
            ? new RunesPhaseVO
            {
                runesMask = phase.NeedsRunes ? phase.Runes : WonderPhase.FullMask,
                insertionCost = phase.IsComplete ? 0 : 1
            }
            : new ResearchPhaseVO
            {
                investedKnowledgePoints = phase.Invested,
                requiredKnowledgePoints = phase.Required,
                receiverKpLimit = Wonders.RoomForHelp(owner),
                contributions = Rows(asker, owner, phase),
            };
        record.playerId = owner.PlayerId;
        record.entityBaseName = design.BaseName;
        record.resourceId = WonderDesigns.ShardsOf(design);
        record.isFavourite = owner.City.FavouriteWonders.Contains(design.Key);
        return record;
    }

    // Lists the owner first, then the helpers by rank, and then the ranks that have a prize but no helper yet.
    private static List<ResearchContributionVO> Rows(Turn asker, Turn owner, WonderPhase phase)
    {
        List<ResearchContributionVO> rows =
        [
            new()
            {
                rank = -1, player = PlayerRecords.Of(asker, owner.Player),
                knowledgePoints = phase.Given.GetValueOrDefault(owner.PlayerId),
            },
            .. Wonders.Helpers(owner.PlayerId, phase).Select((helper, place) => new ResearchContributionVO
            {
                rank = place + 1,
                player = asker.Players.Find(helper.Player) is { } player ? PlayerRecords.Of(asker, player) : new PlayerVO(),
                knowledgePoints = helper.Points,
                reward = RewardOf(owner, place),
            }),
        ];
        for (var place = rows.Count - 1; place < Wonders.PrizePlaces; place++)
            rows.Add(new() { rank = place + 1, player = new PlayerVO(), reward = RewardOf(owner, place) });
        return rows;
    }

    private static int Place(int ownerId, WonderPhase phase, int playerId) =>
        Wonders.Helpers(ownerId, phase).TakeWhile(helper => helper.Player != playerId).Count();

    private static ResearchContributionRewardVO? RewardOf(Turn turn, int place) => Wonders.PrizeOf(place) is var (chest, rewards)
        ? new() { icon = chest, rewards = [.. rewards.Select(reward => reward.Record(turn.City))] }
        : null;
}
