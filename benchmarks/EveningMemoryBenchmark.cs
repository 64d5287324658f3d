/*
 * Plays twelve rounds in one RestingCity and reports how far memory rises between the end of the
 * sixth and the end of the twelfth, with a limit of 15 MB. The rounds share the same client and
 * world, so whatever a round leaves behind adds up in the second figure. JoinFellowship has to run
 * first, because Talk takes the guild's chat room for granted. PlayRound then starts and ends in
 * the city, and its round number chooses both the chat texts and the neighbour to visit.
 */
using Tessary.Client.Core.Frame.GameStates;
using Tessary.Client.Engine.Cameras;
using Tessary.Client.Game.Army;
using Tessary.Client.Game.Army.Battles;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.Social.Chat;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.WorldMap;
using Tessary.Client.Game.WorldMap.Encounters;
using Tessary.Client.Game.WorldMap.Provinces;
using Tessary.Client.Game.WorldMap.Visiting;
using Tessary.Client.Tests.Game;
using Tessary.World.Features;

namespace Tessary.Benchmarks;

/// <summary>
/// Measures how much the game's memory use grows during the second hour of play. In each round, the player collects, chats,
/// fights, visits a neighbour, and opens the world map, the tech tree, the spire and the fellowship adventure.
/// </summary>
internal sealed class EveningMemoryBenchmark : IBenchmark
{
    /// <summary>
    /// Rounds 0 to 5 warm up and rounds 6 to 11 are measured. More rounds also need more
    /// neighbours, since the round number is an index into them.
    /// </summary>
    private const int Rounds = 12, Lines = 20;
    private const double SecondsBetweenRounds = 540;

    private static readonly OffsetCoordinate Province = new(0, -1);

    public void Run(Report report)
    {
        using var city = new RestingCity();
        JoinFellowship(city);

        // Until the sixth round, the game still loads what it will keep in memory.
        for (var round = 0; round < 6; round++)
            PlayRound(city, round);
        // Measure itself lets more than two minutes of game time pass, so the city is at rest for
        // both figures.
        var before = city.Measure();
        for (var round = 6; round < Rounds; round++)
            PlayRound(city, round);
        report.Figure(
            $"more after {Rounds} rounds through every place", city.Measure() - before, $"MB than {before:0} after six", 15);
    }

    private static void JoinFellowship(RestingCity city)
    {
        var mayor = city.Mayor;
        // Enters the player directly in the world, not through a command of the client. First
        // throws if no fellowship has more than four members.
        mayor.Client.World.Visit(mayor.Get<IOwnPlayerModelDataProvider>().Id, turn =>
            Membership.Enter(
                turn, turn.Player, turn.Players.Fellowships.First(each => each.Members.Count > 4), Fellowship.Archmage));
        // The world outlives the restart, so the client that starts now meets a player who is
        // already a member.
        city.Restart();
    }

    private static void PlayRound(RestingCity city, int round)
    {
        var mayor = city.Mayor;
        Collect(mayor);
        Talk(mayor, round);
        foreach (var place in (GameStateId[])[
            GameStateId.WorldMap, GameStateId.TechTree, GameStateId.Spire, GameStateId.FellowshipAdventure])
        {
            Go(place);
            // The fight needs the open map, and the visit starts from there. The way back to the
            // city then leads from the neighbour's city instead of from the map.
            if (place == GameStateId.WorldMap)
            {
                Fight(mayor);
                city.Play(3);
                mayor.CloseGreetings();
                mayor.Get<VisitCityCommand>().Execute(Neighbour(mayor, round));
                Stay(GameStateId.Visiting);
            }

            Go(GameStateId.City);
        }

        // At 0.2 seconds a frame, this is about 2,700 frames, which would take far longer if they
        // were drawn.
        city.PlayWithoutDrawing(SecondsBetweenRounds);

        void Go(GameStateId place)
        {
            mayor.CloseGreetings();
            mayor.Get<OpenGameStateCommand>().Execute(place);
            Stay(place);
        }

        // Waits for the arrival first, so that the three seconds of drawn frames show the place
        // itself.
        void Stay(GameStateId place)
        {
            mayor.Player.Reach(place);
            city.Play(3);
        }
    }

    private static void Collect(Mayor mayor)
    {
        // The pattern fails on an empty array, so nothing happens when no workshop is ready.
        // Otherwise "ready" is the whole array, including "first".
        if (mayor.City.GetEntitiesOfType(CityEntityType.WORKSHOP).Where(shop => shop.IsConnected && shop.CanCollect()).ToArray()
            is not [var first, ..] ready)
            return;
        mayor.Collect(ready);
        mayor.Get<CityProductionStartUnifiedProductionCommand>().Execute(first, 1);
        mayor.AwaitAnswers();
    }

    private static void Talk(Mayor mayor, int round)
    {
        var chat = mayor.Get<IChatModelDataProvider>();
        // The room is looked up only once the chat is connected.
        mayor.Client.RunUntil(() => chat.IsConnected);
        for (var line = 0; line < Lines; line++)
            mayor.Get<CoreChatSendMessageCommand>()
                .Execute($"Line {line} of round {round}", chat.GetGuildChatRoom()!.ChannelName);
    }

    /// <summary>Sends up to five squads into the first unsolved encounter of a province.</summary>
    private static void Fight(Mayor mayor)
    {
        var client = mayor.Client;
        // The steps depend on each other: the province must be loaded before the tap, and the tap
        // must come before the wait for encounters.
        client.RunUntil(() => mayor.Get<IWorldMapDataProvider>().GetProvinceAt(Province) is GoodProvince);
        client.Host.RunFor(1);
        client.Host.Tap(
            mayor.Get<IWorldMapCameraController>().GetCamera()!.WorldToScreen(HexGridUtils.GetCellCoordinatesAt(Province)));
        client.RunUntil(() => mayor.Get<IEncountersModelDataProvider>().ProvinceEncounters.Count > 0);
        // Once the province has no unsolved encounter left, later rounds go on without a fight.
        if (mayor.Get<IEncountersModelDataProvider>().ProvinceEncounters.FirstOrDefault(each => !each.IsSolved)
            is not { } encounter)
            return;
        var sizes = mayor.Get<ISquadSizeDataProvider>();
        // Caps each squad at what the encounter admits: with 30 units and a maximum of 20, a squad
        // of 20 is sent.
        List<ISquad> squads = [.. mayor.Get<IArmyModelDataProvider>().GetSquadIterator().Where(squad => squad.UnitsNum > 0)
            .Take(5)
            .Select(
                squad =>
                    new Squad(squad.UnitConfig, Math.Min(squad.UnitsNum, sizes.GetSquadMaxUnits(squad.UnitConfig, encounter))))];
        if (squads.Count > 0)
            mayor.Get<InstantProvinceBattleCommand>().Execute(encounter, squads);
    }

    /// <summary>
    /// Skips empty provinces and the player's own. ElementAt throws if there are too few: round 11
    /// needs at least twelve neighbours.
    /// </summary>
    private static IBasePlayer Neighbour(Mayor mayor, int number)
    {
        var map = mayor.Get<IWorldMapDataProvider>();
        return map.GetProvinces().OfType<IPlayerProvince>()
            .Where(each => each is { IsEmpty: false, ProvincePlayerInformation: not null } && each != map.OwnPlayerProvince)
            .ElementAt(number).ProvincePlayerInformation!.Player;
    }
}
