using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.WorldMap.Provinces;
using Tessary.Client.Game.WorldMap.Visiting;
using Tessary.Client.Tests.Game;
using Tessary.World;
using Tessary.World.Features;

namespace Tessary.Client.Tests.Content;

/// <summary>The places between which players go. The windows are in <see cref="EveryTemplateTests"/>.</summary>
public sealed class ReshapingTests
{
    [Fact]
    public void Every_place_fits_a_new_shape_as_if_entered_in_it()
    {
        var reshaping = new Reshaping();
        using var mayor = new Mayor(StartingWorld.Advanced);
        var client = mayor.Client;
        mayor.AwaitEvent();
        client.World.Visit(mayor.Get<IOwnPlayerModelDataProvider>().Id, turn => Membership.Enter(
            turn, turn.Player, turn.Players.Fellowships.First(each => each.Members.Count > 4)));

        foreach (var shape in Reshaping.Shapes)
        {
            client.Restart(restarted => restarted.Stage.ScreenSize = shape);
            client.RunUntil(GameStateId.City);
            mayor.CloseGreetings();
            Look(GameStateId.City);
            Enter(GameStateId.WorldMap);
            var map = mayor.Get<IWorldMapDataProvider>();
            var neighbour = map.GetProvinces().OfType<IPlayerProvince>().First(province =>
                province is { IsEmpty: false, ProvincePlayerInformation: not null } && province != map.OwnPlayerProvince);
            Enter(GameStateId.TechTree);
            Enter(GameStateId.Spire);
            Enter(GameStateId.FellowshipAdventure);
            client.Get<VisitCityCommand>().Execute(neighbour.ProvincePlayerInformation!.Player);
            Look(GameStateId.Visiting);
        }

        reshaping.AssertAllFitted();

        void Enter(GameStateId place)
        {
            client.Get<OpenGameStateCommand>().Execute(place);
            Look(place);
        }

        void Look(GameStateId place)
        {
            client.RunUntil(place);
            client.Host.RunFor(2);
            reshaping.Look(client, $"{place}", [
                .. client.Stage.Scenes.FindAll<Canvas>().Where(canvas => canvas.Mode == CanvasMode.Overlay)
                    .Select(canvas => canvas.Node),
            ]);
        }
    }
}
