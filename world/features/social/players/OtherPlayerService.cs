namespace Tessary.World.Features;

internal static class OtherPlayerService
{
    private const int Undiscovered = 0, Discovered = 1, Fellow = 2;

    public static OtherPlayerCityVO VisitPlayer(Turn turn, RequestOtherPlayerServiceVisitPlayer request)
    {
        var player = turn.Players.Find(request.visitedPlayerId)
            ?? throw new RefusalException("Nobody home", "Nobody of that name lives in this world.");
        var map = BuildingRecords.MapOf(turn.For(player.Id).City, player.Id);
        return new OtherPlayerCityVO
        {
            other_player = PlayerRecords.Of(turn, player),
            city_name = player.CityName,
            city_map = new OtherPlayerCityMapVO
            {
                unlocked_areas = map.unlocked_areas,
                entities = map.entities,
                helpBuildings = []
            },
            relation = RelationTo(turn, player),
            technologySection = player.Chapter,
            effects = [],
        };
    }

    private static int RelationTo(Turn turn, Player player)
    {
        if (player.Fellowship != 0 && player.Fellowship == turn.Player.Fellowship)
            return Fellow;
        var (column, row) = turn.Players.CellOf(player);
        return Scouting.IsKnown(turn.City, column, row) ? Discovered : Undiscovered;
    }
}
