namespace Tessary.World.Features;

internal static class NeighbourlyHelpService
{
    public static PlayerNeighbourlyHelpVO GetNeighbourlyHelpBuildings(
        Turn turn, RequestOtherPlayerServiceGetNeighbourlyHelpBuildings request)
    {
        var owner = Find(turn, request.playerId);
        var record = PlayerRecords.WithPlace(turn, owner);
        record.next_interaction_in = Helping.CooldownOf(turn, turn.PlayerId, owner.Id);
        record.next_help_back_in = Helping.ReturnTimeOf(turn, turn.PlayerId, owner.Id);
        return new PlayerNeighbourlyHelpVO
        {
            player = record,
            rewards = new CityResourceVO { resources = Helping.RewardOf(turn, owner.Id) },
            guildXPReward = OwnOfBoth(turn, owner) is null ? 0 : Progression.ExperiencePerHelp,
            buildings = record.next_interaction_in > 0
                ? []
                : [.. Helping.Offers(turn.For(owner.Id).City).Select(building => new NeighbourlyHelpBuildingVO
                {
                    entityConfigId = building.BlueprintId,
                    entityId = building.Id,
                    type = BlueprintRecords.TypeOf(building.Blueprint.Role),
                    stage = 1,
                })],
        };
    }

    /// <summary>
    /// Sends the effects that are still active. The client asks for them when the effect of a neighbour's help has run out.
    /// </summary>
    public static void UpdateEntityCultureEffect(Turn turn, RequestNeighbourlyHelpServiceUpdateEntityCultureEffect _) =>
        turn.Responses.Add(Changes.EffectsOf(turn));

    public static void PerformHelp(Turn turn, RequestNeighbourlyHelpServicePerformHelp request)
    {
        var owner = Find(turn, request.ownerId);
        if (Helping.CooldownOf(turn, turn.PlayerId, owner.Id) > 0)
            throw new RefusalException("Already helped", "You can help each neighbor once a day.");
        var city = turn.For(owner.Id).City;
        if (Helping.Offers(city).Find(building => building.Id == request.buildingId) is not { } building)
            throw new RefusalException("No help needed", "This building needs no help any more.");
        Treasury.Collect(turn.City, Helping.RewardOf(turn, owner.Id));
        Helping.Apply(turn.For(owner.Id), building, turn.PlayerId);
        if (OwnOfBoth(turn, owner) is { } own)
        {
            own.Experience += Progression.ExperiencePerHelp;
            Membership.TellMembers(turn, own);
        }

        Helping.Thank(turn);
        Helping.Remember(turn, turn.PlayerId, owner.Id);
        turn.Did(new Helped("city"));
    }

    /// <summary>Takes the coins that neighbours have left in the main hall.</summary>
    public static void Pickup(Turn turn, RequestNeighbourlyHelpServicePickup request)
    {
        var city = turn.City;
        var hall = city.Find(Role.TownHall)!;
        if (city.HelpedHall == 0 || request.entityIds is not [var id] || id != hall.Id)
            throw new RefusalException("Nothing to collect", "No neighbor has left anything here.");
        if (Treasury.RoomFor(city, Resources.Money) == 0)
            throw new RefusalException("Not enough storage capacity", "Your stores are full.");
        Treasury.Receive(city, Resources.Money, city.HelpedHall * Helping.CoinsFor(hall.Finished!));
        city.HelpedHall = 0;
    }

    private static Fellowship? OwnOfBoth(Turn turn, Player other) =>
        turn.Player.Fellowship == other.Fellowship ? turn.Players.FindFellowship(other.Fellowship) : null;

    private static Player Find(Turn turn, int id)
    {
        if (!turn.City.Has(GameParts.Neighbourhood))
            throw new RefusalException("Not yet", "Research opens the way to your neighbors.");
        return turn.Players.Find(id) is { } found && id != turn.PlayerId
            ? found
            : throw new RefusalException("Player not found", "Nobody here knows that player.");
    }
}
