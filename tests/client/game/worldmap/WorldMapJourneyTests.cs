using Tessary.Client.Engine.Cameras;
using Tessary.Client.Game.City;
using Tessary.Client.Game.Model.Provinces;
using Tessary.Client.Game.WorldMap;
using Tessary.Client.Game.WorldMap.Areas;
using Tessary.Client.Game.WorldMap.Encounters;
using Tessary.Client.Game.WorldMap.Provinces;
using Tessary.Client.Game.WorldMap.Scouting;
using Tessary.Client.Game.WorldMap.Visits;
using Tessary.Client.Tests.Game.City;
using Tessary.World;

namespace Tessary.Client.Tests.Game.WorldMap;

public sealed class WorldMapJourneyTests : IDisposable
{
    private readonly Mayor mayor = new(StartingWorld.Advanced);

    private TestClient Client => mayor.Client;

    private Core.Accounts.Player Player => mayor.Player;

    private IEncountersModelDataProvider Encounters => mayor.Get<IEncountersModelDataProvider>();

    public void Dispose() => mayor.Dispose();

    [Fact]
    public void A_provinces_people_are_won_over_by_gifts()
    {
        OpenMap();
        Tap(0, -1);
        Client.RunUntil(() => Encounters.ProvinceEncounters.Count > 0);
        Client.Host.RunFor(1);

        Client.Host.Click(Client.Stage.Scenes.FindAll<GoodsEncounterButton>()[3]);
        Player.Click("negotiateButton");
        Client.RunUntil(() => Encounters.ProvinceEncounters[3].IsSolved);
        Client.Host.RunFor(1);
        Assert.Equal("", string.Join('\n', Client.Problems));
        Player.Photograph("negotiated");
    }

    private void OpenMap()
    {
        Player.Click("WorldMap");
        Client.RunUntil(GameStateId.WorldMap);
        Client.RunUntil(() => mayor.Get<IWorldMapDataProvider>().GetProvinceAt(new(0, -1)) is GoodProvince);
        Client.Host.RunFor(1);
    }

    private void Tap(int column, int row) => Client.Host.Tap(
        mayor.Get<IWorldMapCameraController>().GetCamera()!.WorldToScreen(HexGridUtils.GetCellCoordinatesAt(new(column, row))));
}
