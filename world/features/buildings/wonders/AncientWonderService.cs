namespace Tessary.World.Features;

internal static class AncientWonderService
{
    public static List<AbstractPhaseVO> GetPhases(Turn turn, RequestAncientWonderServiceGetPhases request) =>
        WonderRecords.PhasesOf(turn, Wonders.Owner(turn, request.playerId));

    public static OtherPlayerAncientWondersVO GetOtherPlayerAncientWonders(
        Turn turn, RequestAncientWonderServiceGetOtherPlayerAncientWonders request)
    {
        var owner = Wonders.Owner(turn, request.playerId);
        return new OtherPlayerAncientWondersVO
        {
            playerId = owner.PlayerId,
            playerInfo = PlayerRecords.Short(owner.Player),
            ancientWonderPhases = WonderRecords.PhasesOf(turn, owner),
            cityEntities = [],
            cityMapEntities =
            [
                .. owner.City.Buildings.Where(building => building.Blueprint.Role == Role.Wonder)
                    .Select(building => BuildingRecords.Of(owner.City, building, owner.PlayerId)),
            ],
        };
    }

    public static void InvestKnowledgePoints(Turn turn, RequestAncientWonderServiceInvestKnowledgePoints request)
    {
        var taken = Wonders.Invest(turn, request.ancientWonderOwnerId, request.ancientWonderBaseName, request.requestedAmount);
        Treasury.Pay(turn.City, Resources.Knowledge, taken);
        TellOthers(turn, request.ancientWonderOwnerId);
    }

    public static void InvestKnowledgePointsBasedOnRuneShards(
        Turn turn, RequestAncientWonderServiceInvestKnowledgePointsBasedOnRuneShards request)
    {
        var owner = request.ancientWonderOwnerId;
        var shards = request.runeShardRequestedAmount;
        if (shards is < 1 or > 1000)
            throw new RefusalException("No shards", "Choose at least one rune shard.");
        var design = Wonders.Find(Wonders.Owner(turn, owner).City, request.ancientWonderBaseName);
        var pointsPerShard = owner == turn.PlayerId ? Wonders.OwnPointsPerShard : Wonders.OthersPointsPerShard;
        var points = shards * pointsPerShard;
        var room = owner == turn.PlayerId ? -1 : Wonders.RoomForHelp(turn.For(owner));
        var taken = Wonders.Invest(turn, owner, request.ancientWonderBaseName, room > 0 ? Math.Min(points, room) : points);

        // Somebody else may have given points meanwhile, so that the wonder needs fewer shards than the player has offered.
        Treasury.Pay(turn.City, WonderDesigns.ShardsOf(design), (taken + pointsPerShard - 1) / pointsPerShard);
        TellOthers(turn, owner);
    }

    public static void InvestGuildProgressionFreeKp(Turn turn, RequestAncientWonderServiceInvestGuildProgressionFreeKp request)
    {
        var owner = request.ancientWonderOwnerId;
        var fellowship = turn.Player.Fellowship;
        if (owner == turn.PlayerId || fellowship == 0 || turn.Players.Find(owner)?.Fellowship != fellowship)
            throw new RefusalException("Not a fellow", "These points are for the wonders of your fellows.");
        var points = turn.City.Stock[Wonders.FreeKnowledge];
        var room = Wonders.RoomForHelp(turn.For(owner));
        var taken = Wonders.Invest(turn, owner, request.ancientWonderBaseName, room > 0 ? Math.Min(points, room) : points);
        Treasury.Pay(turn.City, Wonders.FreeKnowledge, taken);
        TellOthers(turn, owner);
    }

    public static void InsertRuneShard(Turn turn, RequestAncientWonderServiceInsertRuneShard request) =>
        Wonders.InsertRune(turn.City, Wonders.Find(turn.City, request.entityBasename));

    public static void UseBrokenShards(Turn turn, RequestAncientWonderServiceUseBrokenShards request) =>
        Wonders.ForgeRune(turn.City, Wonders.Find(turn.City, request.entityBasename), withDiamonds: false);

    public static void PayBrokenShards(Turn turn, RequestAncientWonderServicePayBrokenShards request) =>
        Wonders.ForgeRune(turn.City, Wonders.Find(turn.City, request.entityBasename), withDiamonds: true);

    /// <summary>Marks a wonder as the player's favourite, or removes the mark. A player has at most one favourite.</summary>
    public static List<AbstractPhaseVO> SetFavourite(Turn turn, RequestAncientWonderServiceSetFavourite request)
    {
        var design = Wonders.Find(turn.City, request.entityBaseName);
        turn.City.FavouriteWonders.Clear();
        if (request.isFavourite)
            turn.City.FavouriteWonders.Add(design.Key);
        return WonderRecords.PhasesOf(turn, turn);
    }

    public static List<AncientWonderContributionVO> GetContributions(Turn turn, RequestAncientWonderServiceGetContributions _) =>
        WonderRecords.Contributions(turn);

    /// <summary>
    /// Sends the phases of a player's wonders to all other players who are online, because an open window may show them. The
    /// owner's client gets them automatically.
    /// </summary>
    internal static void TellOthers(Turn turn, int ownerId)
    {
        foreach (var other in turn.Players.Online().Union([turn]).Where(other => other.PlayerId != ownerId).ToList())
            other.Responses.Add(new ResponseAncientWonderServicePhaseUpdated
            {
                ResponseData = WonderRecords.PhasesOf(other, turn.For(ownerId)),
            });
    }
}
