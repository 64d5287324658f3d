using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Cameras;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.City.Views;

namespace Tessary.Client.Tests.Game;

/// <summary>
/// Base class for tests that click and drag in the city after the tutorial. The city's land is (15, 0) to (29, 14), with the main
/// hall in the top corner, trails along x = 17 and x = 22, a residence at (15, 9) and a workshop at (18, 7). The cells from
/// x = 25 on are free.
/// </summary>
public abstract class TouchTest : IDisposable
{
    protected TouchTest(Action<Container>? rebind = null)
    {
        Mayor = new Mayor(rebind: rebind);
        Host.RunFor(4);
        foreach (var camera in Mayor.Get<ICityMapCameraController>().GetDepthSortedCameras())
            (camera.Node.Position, camera.OrthographicSize) = (SceneProjectionHelper.GetWorldPosition(22, 9), 4);
    }

    private protected Mayor Mayor { get; }

    protected HeadlessHost Host => Mayor.Client.Host;

    protected CityActionState? Mode => Mayor.Get<ICityActionStateDataProvider>().CurrentState;

    protected ICityEntity? Selected => Mayor.Get<ICityActionStateDataProvider>().SelectedEntity;

    protected ICityEntity House => Mayor.First(CityEntityType.RESIDENTIAL);

    protected ICityEntity Workshop => Mayor.First(CityEntityType.WORKSHOP);

    protected Camera Camera => Mayor.Get<ICityMapCameraController>().GetCamera()!;

    protected bool CanAccept => Mayor.Player.CanUse("buttonAccept");

    public void Dispose() => Mayor.Dispose();

    protected CityEntityView? View(ICityEntity entity) => Mayor.Client.Find<CityMapView>().GetView(entity);

    protected ICityEntity? On(int x, int y) => Mayor.City.GetEntityAtGridPosition(new GridPosition(x, y));

    protected int Sent(string method) => Mayor.Faults.Seen(method);

    protected Vector2 At(int x, int y) =>
        Camera.WorldToScreen(CityGridProjectionHelper.GetCenterPositionForCell(new GridPosition(x, y)));

    protected void Tap(int x, int y) => Host.Tap(At(x, y));

    /// <summary>
    /// Presses the mouse button on the first cell and moves on to the next cells without releasing it, one frame for each, as a
    /// quick player does.
    /// </summary>
    protected void Hold(params (int X, int Y)[] cells)
    {
        var points = Array.ConvertAll(cells, cell => At(cell.X, cell.Y));
        Host.Press(points[0]);
        foreach (var point in points[1..])
            Host.Move(point);
    }

    protected void Drag(params (int X, int Y)[] cells)
    {
        Hold(cells);
        Host.Release();
    }

    protected void Enter(
        CityActionState<ICityEntity?, ICityEntityConfig?> mode, string? configId = null, ICityEntity? entity = null)
    {
        Mayor.Get<CityChangeModeSignal.Trigger>().Fire(mode, entity, configId is null ? null : Mayor.Config(configId));
        Host.RunFor(1);
    }

    /// <summary>Starts to place a building, drags its preview to this cell and returns the preview.</summary>
    protected ICityEntity Preview(string configId, int x, int y)
    {
        Enter(CityActionState.CREATE_ENTITY, configId);
        Drag((Selected!.Position.X, Selected.Position.Y), (x, y));
        return Selected;
    }

    protected void Photograph(string name)
    {
        if (Environment.GetEnvironmentVariable("TESSARY_PICTURES") is not { } folder)
            return;
        Host.RunFor(0.3);
        Host.SavePicture(Path.Combine(Directory.CreateDirectory(folder).FullName, $"city-{name}.png"));
    }
}
