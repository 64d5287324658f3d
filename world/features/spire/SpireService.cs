namespace Tessary.World.Features;

internal static class SpireService
{
    public static SpireVO GetData(Turn turn, RequestSpireServiceGetData _) => SpireRecords.Of(turn, Climbing.Current(turn));

    public static SpireEncounterVO GetEncounter(Turn turn, RequestSpireServiceGetEncounter request) =>
        SpireRecords.EncounterOf(turn, Climbing.Current(turn), request.pointId);

    public static UnitPremiumCostVO BuyUnits(Turn turn, RequestSpireServiceBuyUnits request)
    {
        Climbing.AtEncounter(turn, request.pointId, SpireClimb.Available);
        return Recruits.Buy(turn.City, request.unitId);
    }

    public static List<RewardVO> OpenChest(Turn turn, RequestSpireServiceOpenChest request)
    {
        var climb = Climbing.AtEncounter(turn, request.pointId, SpireClimb.Rewarding);
        var rewards = turn.Give(Climbing.ChestOfVictory(climb));
        Climbing.Advance(turn, climb);
        return rewards;
    }

    public static bool OpenGate(Turn turn, RequestSpireServiceOpenGate request)
    {
        var climb = Climbing.AtGate(turn, request.pointId);
        if (climb.GateOpensAt > turn.Now)
            throw new RefusalException("Still closed", "This gate takes its time to open.");
        if (Climbing.LeavesChestsBehind(climb))
            throw new RefusalException("Chests left behind", "Open your mystery chests before you leave this part of the spire.");
        Climbing.Advance(turn, climb);
        return true;
    }

    public static bool InstantOpenGate(Turn turn, RequestSpireServiceInstantOpenGate request)
    {
        var climb = Climbing.AtGate(turn, request.pointId);
        if (climb.GateOpensAt <= turn.Now)
            throw new RefusalException("Already open", "This gate is open. Just go through.");
        Treasury.Pay(turn.City, Resources.Premium, Prices.OfHurrying(climb.GateOpensAt - turn.Now));
        Climbing.PassGate(turn, climb);
        return true;
    }

    public static List<RewardVO> OpenMysteryChest(Turn turn, RequestSpireServiceOpenMysteryChest request)
    {
        var climb = Climbing.Current(turn);
        if (climb.Chests.Find(chest => chest.Location == request.chestLocationId) is not { } found
            || !Climbing.IsInReach(climb, found))
            throw new RefusalException("No chest", "There is no mystery chest that you can open there.");
        climb.Chests.Remove(found);
        return turn.Give(Reward.Pool(SpireRewards.PoolOf(found.Rarity)));
    }

    public static SeasonalEventPointsArchiveVO GetPointsArchive(Turn turn, RequestSpireServiceGetPointsArchive _)
    {
        var own = Membership.Own(turn);
        return new SeasonalEventPointsArchiveVO
        {
            points = Math.Min(turn.Shared<SpireStand>(own.Id).Archive, SpireFellows.ArchiveSize(own)),
            size = SpireFellows.ArchiveSize(own),
            pointsToUnlock = Missing(turn, own),
        };
    }

    public static SpireVO UnlockCrystalByArchive(Turn turn, RequestSpireServiceUnlockCrystalByArchive request)
    {
        var climb = Climbing.Current(turn);
        var own = Membership.Own(turn, Fellowship.Mage);
        var stand = turn.Shared<SpireStand>(own.Id);
        var missing = Missing(turn, own);
        if (missing == 0 || request.orbsNeededForCrystal != NextCrystal(turn, own))
            throw new RefusalException("Already shining", "Somebody was faster, or there is no other crystal.");
        if (Math.Min(stand.Archive, SpireFellows.ArchiveSize(own)) < missing)
            throw new RefusalException(
                "Not enough essence", "The archive of your fellowship does not hold enough for that crystal.");
        stand.Archive -= missing;
        stand.Spent += missing;
        Membership.TellMembers(turn, own);
        return SpireRecords.Of(turn, climb);
    }

    private static int NextCrystal(Turn turn, Fellowship own) =>
        SpireTower.Crystals.ElementAtOrDefault(SpireTower.CrystalsFor(Orbs(turn, own)));

    private static int Missing(Turn turn, Fellowship own) => Math.Max(0, NextCrystal(turn, own) - Orbs(turn, own));

    private static int Orbs(Turn turn, Fellowship own) =>
        turn.Calendar.Running(Recurring.Spire) is { } spire ? SpireFellows.OrbsOf(turn, own, spire, turn.Now) : 0;
}
