/*
 * Compares the city's memory after one tour of the places with its memory after ten more, and
 * allows 20 MB of growth. The first tour loads what the game keeps, so it must come before the
 * first measurement. Each tour leaves the city for one place at a time and returns, with a visit
 * to a neighbour on the way back from the world map.
 */
using Tessary.Client.Core.Frame.GameStates;
using Tessary.Client.Game.Model.Players;
using Tessary.Client.Game.Model.Provinces;
using Tessary.Client.Game.WorldMap.Provinces;
using Tessary.Client.Game.WorldMap.Visiting;
using Tessary.World.Features;

namespace Tessary.Benchmarks;

/// <summary>How much more memory there is after leaving the city ten times for every other place there is.</summary>
internal sealed class PlaceMemoryBenchmark : IBenchmark
{
    private const int Rounds = 10;

    public void Run(Report report)
    {
        using var city = new RestingCity();
        JoinFellowship(city);
        VisitEveryPlace(city);
        var before = city.Measure();
        for (var round = 0; round < Rounds; round++)
            VisitEveryPlace(city);
        report.Figure($"more after {Rounds} visits to every place", city.Measure() - before, $"MB than {before:0} after the first", 20);
    }

    private static void JoinFellowship(RestingCity city)
    {
        var mayor = city.Mayor;
        // Throws if no fellowship has more than four members.
        mayor.Client.World.Visit(mayor.Get<IOwnPlayerModelDataProvider>().Id, turn =>
            Membership.Enter(turn, turn.Player, turn.Players.Fellowships.First(each => each.Members.Count > 4), Fellowship.Archmage));
        // Gives the running client, which is not restarted here, five seconds of game time after
        // the change in the world.
        city.Play(5);
    }

    private static void VisitEveryPlace(RestingCity city)
    {
        var mayor = city.Mayor;
        foreach (var place in (GameStateId[])[GameStateId.WorldMap, GameStateId.TechTree, GameStateId.Spire, GameStateId.FellowshipAdventure])
        {
            mayor.CloseGreetings();
            mayor.Get<OpenGameStateCommand>().Execute(place);
            Stay(place);
            if (place == GameStateId.WorldMap)
            {
                mayor.Get<VisitCityCommand>().Execute(Neighbour());
                Stay(GameStateId.Visiting);
            }

            // After the world map, this leaves the neighbour's city, not the map.
            mayor.CloseGreetings();
            mayor.Get<OpenGameStateCommand>().Execute(GameStateId.City);
            Stay(GameStateId.City);
        }

        void Stay(GameStateId place)
        {
            mayor.Player.Reach(place);
            city.Play(3);
        }

        // Takes the first inhabited province that is not the player's own, and throws if there is
        // none.
        IBasePlayer Neighbour() => mayor.Get<IWorldMapDataProvider>().GetProvinces().OfType<IPlayerProvince>()
            .First(each => each is { IsEmpty: false, ProvincePlayerInformation: not null } && each != mayor.Get<IWorldMapDataProvider>().OwnPlayerProvince)
            .ProvincePlayerInformation!.Player;
    }
}
