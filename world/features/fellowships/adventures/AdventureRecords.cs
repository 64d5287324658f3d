namespace Tessary.World.Features;

/// <summary>Describes the adventure to the client.</summary>
internal static class AdventureRecords
{
    public static ServerResponse Overview(Turn turn, Occasion running)
    {
        var stand = Adventures.StandOf(turn);
        return new ResponseMultiplayerEventServiceUpdateOverview
        {
            ResponseData = new MultiplayerEventVO
            {
                difficulty = stand.Stage,
                state = stand.IsStageDone ? "rewardCollectible" : "running",
                guildEventRank = AdventureRanks.RankOf(turn, turn.Player.Fellowship, running),
                selectedPath = stand.Way,
                stageRewards = AdventurePrizes.Records(turn.City),
            },
        };
    }

    public static ServerResponse Places(Turn turn)
    {
        var stand = Adventures.StandOf(turn);
        return new ResponseMultiplayerEventServiceUpdateWaypoints
        {
            ResponseData =
            [
                .. Adventures.PlacesOf(stand).Select(place => new WaypointVO
                {
                    id = place.Id,
                    chestIds = [.. stand.ChestsOf(place).Select(chest => chest.Id)],
                    state = stand.IsFull(place) ? "completed" : stand.IsOpen(place) ? "unlocked" : "locked",
                    rankingPoints = place.PointsOn(stand.Stage),
                }),
            ],
        };
    }

    public static ServerResponse Helpers(Turn turn)
    {
        var helpers = Adventures.StandOf(turn).Helpers;
        var fellows = turn.Players.FindFellowship(turn.Player.Fellowship)!.Members.Keys.Select(turn.Players.Find).OfType<Player>()
            .OrderBy(fellow => fellow.Name).ToLookup(fellow => helpers.Contains(fellow.Id), fellow => fellow.Name);
        return new ResponseMultiplayerEventServiceUpdateContributors
        {
            ResponseData = new MultiplayerEventContributionVO
            {
                contributors = [.. fellows[true]],
                notContributors = [.. fellows[false]]
            },
        };
    }

    /// <summary>Describes how full the chests at the open waypoints are.</summary>
    public static IEnumerable<ChestPayInProgressVO> Chests(Turn turn)
    {
        if (Adventures.Running(turn) is null)
            return [];
        var stand = Adventures.StandOf(turn);
        return Adventures.PlacesOf(stand).Where(stand.IsOpen).SelectMany(stand.ChestsOf).Select(chest =>
            new ChestPayInProgressVO
            {
                chestId = chest.Id,
                currentValue = stand.In(chest),
                maxValue = chest.Amount,
                costs = chest.Costs,
                rewards = [],
            });
    }

    /// <summary>Lists who has given how much at the waypoint that the player looks at, the most generous first.</summary>
    public static ServerResponse Gifts(Turn turn)
    {
        var stand = Adventures.StandOf(turn);
        List<AdventureChest> chests =
            Adventures.PlacesOf(stand).FirstOrDefault(place => place.Id == turn.City.AdventurePlace) is { } seen
            ? [.. stand.ChestsOf(seen)] : [];
        return new ResponseChestsServiceUpdateChestContributions
        {
            ResponseData =
            [
                .. from gift in chests.SelectMany(chest =>
                       (stand.Paid.GetValueOrDefault(chest.Id) ?? [])
                           .Select(
                               paid =>
                                   (
                                       Player: paid.Key, Chest: chest, Share: (double)paid.Value / chest.Amount,
                                       Amount: paid.Value)))
                   group gift by gift.Player into gifts
                   orderby gifts.Sum(gift => gift.Share) descending, gifts.Key
                   let player = turn.Players.Find(gifts.Key)
                   where player is not null
                   select new ChestPayInPlayerContributionVO
                   {
                       player = PlayerRecords.Short(player),
                       contributions = [.. gifts.Select(
                           gift => new ChestPayInContributionVO { chestId = gift.Chest.Id, amount = gift.Amount })],
                   },
            ],
        };
    }
}
