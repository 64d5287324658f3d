using Tessary.Client.Engine.Cameras;
using Tessary.Client.Game.City.Cameras;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Tests.Engine;

namespace Tessary.Client.Tests.Game;

public sealed class CityCameraTests : MapTest
{
    private const float PixelsPerUnit = 120;

    private readonly ICityMapCameraController controller;
    private readonly Camera camera, background;

    public CityCameraTests()
    {
        (camera, background) = (NewCamera(1), NewCamera(0));
        controller = Client.Get<ICityMapCameraController>();
        controller.SetCameras(camera, background);
        controller.SetBounds(new Rect(-50, -50, 100, 100));
    }

    private Vector2 Position => camera.Node.Position;

    [Fact]
    public void The_map_follows_a_drag_across_the_UI_and_stays_when_the_hand_rested()
    {
        Host.Press(Middle);
        Host.Move(OnButton);
        Host.RunFor(0.3);
        Host.Release();
        Host.RunFor(1);
        AssertNear((Middle - OnButton) / PixelsPerUnit, Position);
        Assert.Equal(Position, background.Node.Position);
        Assert.Equal([background, camera], controller.GetDepthSortedCameras());
    }

    [Theory]
    [InlineData(30)]
    [InlineData(60)]
    [InlineData(144)]
    public void A_fling_coasts_and_the_wheel_zooms_equally_far_at_any_frame_rate(int rate)
    {
        Host.FrameLength = TimeSpan.FromSeconds(1.0 / rate);
        Host.Drag(Middle, Middle + new Vector2(600, 0), frames: rate / 2);
        Host.RunFor(2);
        AssertNear(new Vector2(-(600 + 178) / PixelsPerUnit, 0), Position, 0.02f);

        var pointer = new Vector2(1500, 900);
        var pointedAt = camera.ScreenToWorld(pointer);
        Host.Scroll(pointer, -3);
        Assert.InRange(camera.OrthographicSize, 4.6f, 5.5f);
        Host.RunFor(1);
        Assert.Equal(6.913f, camera.OrthographicSize, 0.002f);
        AssertNear(pointedAt, camera.ScreenToWorld(pointer));
    }

    [Theory]
    [InlineData(40, 3)]
    [InlineData(-40, 16)]
    public void At_its_limit_the_zoom_stops_and_the_view_does_not_drift(float notches, float limit)
    {
        var pointer = new Vector2(1200, 600);
        var pointedAt = camera.ScreenToWorld(pointer);
        Host.Scroll(pointer, notches);
        Host.RunFor(1);
        Assert.Equal(limit, background.OrthographicSize);
        AssertNear(pointedAt, camera.ScreenToWorld(pointer));
    }

    [Theory]
    [InlineData("switched off")]
    [InlineData("tutorial")]
    [InlineData("world map")]
    [InlineData("on the UI")]
    public void Gestures_are_ignored(string reason)
    {
        controller.IsInputAllowed = reason != "switched off";
        controller.IsInputDuringTutorialAllowed = reason != "tutorial";
        GameState.Answer("CurrentGameStateId", reason == "world map" ? GameStateId.WorldMap : GameStateId.City);
        var start = reason == "on the UI" ? OnButton : Middle;
        Host.Scroll(start, 2);
        Host.RunFor(1);
        Host.Drag(start, start + new Vector2(500, 300));
        controller.IsInputAllowed = true;
        Host.RunFor(1);
        Assert.Equal((Vector2.Zero, 4.5f), (Position, camera.OrthographicSize));
    }

    [Fact]
    public void The_view_stays_inside_the_map_also_when_the_window_grows_wider_than_it()
    {
        controller.SetBounds(new Rect(-10, -5, 20, 10));
        Host.Drag(Middle * 1.9f, Middle / 2);
        Host.RunFor(1);
        AssertNear(new Vector2(10, 5), camera.VisibleRect.Max);
        Host.Stage.ScreenSize = new Vector2(3440, 1080);
        Assert.Equal((-10, 10), (MathF.Round(camera.VisibleRect.XMin, 3), MathF.Round(camera.VisibleRect.XMax, 3)));
        Host.Scroll(Middle, -40);
        Host.RunFor(1);
        Assert.Equal(20, camera.VisibleRect.Width, 0.001f);
    }

    [Fact]
    public void A_wide_window_brings_the_zoom_nearer_only_for_as_long_as_it_is_wide()
    {
        controller.SetBounds(new Rect(-10, -5, 20, 10));
        foreach (var width in (int[])[2800, 3440, 2800, 1920])
            Host.Stage.ScreenSize = new Vector2(width, 1080);
        Assert.Equal(4.5f, camera.OrthographicSize);

        Host.Stage.ScreenSize = new Vector2(3440, 1080);
        Host.Scroll(Middle, 1);
        Host.RunFor(1);
        var chosen = camera.OrthographicSize;
        Host.Stage.ScreenSize = new Vector2(1920, 1080);
        Assert.Equal(chosen, camera.OrthographicSize);
    }

    [Fact]
    public void The_intro_flies_in_from_afar_undisturbed()
    {
        var cell = new GridPosition(10, 5);
        controller.EnableCameraAndDoCityIntro(cell);
        Assert.Equal(16, camera.OrthographicSize);
        Host.Scroll(Middle, 5);
        Host.RunFor(0.6);
        Host.Drag(Middle, Middle / 2, frames: 4);
        Host.RunFor(1);
        Assert.Equal(4.5f, camera.OrthographicSize);
        AssertNear(SceneProjectionHelper.GetWorldPosition(cell), Position);
    }

    [Fact]
    public void The_intro_is_seen_from_its_start_although_the_city_is_drawn_slowly_at_first()
    {
        controller.PanToAnimated(new GridPosition(20, 0), 5);
        Host.RunFrames(1);
        controller.EnableCameraAndDoCityIntro(new GridPosition(10, 5));
        Host.FrameLength = TimeSpan.FromSeconds(0.3);
        Host.RunFrames(3);
        Assert.Equal(16, camera.OrthographicSize);

        Host.FrameLength = TimeSpan.FromSeconds(0.02);
        Host.RunFrames(1);
        Assert.InRange(camera.OrthographicSize, 15, 15.99f);
    }

    [Fact]
    public void A_flight_ends_the_one_before_and_a_lost_one_does_not_freeze_the_map()
    {
        controller.PanToAnimated(new GridPosition(20, 0), 5);
        Host.RunFor(0.2);
        controller.PanToAnimated(new GridPosition(0, 0), 0.3f);
        Host.RunFor(1);
        AssertNear(Vector2.Zero, Position);

        controller.PanToAnimated(new GridPosition(20, 0), 5);
        camera.Node.DestroyNow();
        Host.Drag(Middle, Middle / 2);
        var next = NewCamera(0);
        controller.SetCamera(next);
        Host.Press(Middle);
        Host.Move(Middle - new Vector2(PixelsPerUnit, 0));
        AssertNear(Vector2.UnitX, next.Node.Position);
        Assert.Empty(Client.Problems);
    }

    [Theory]
    [InlineData(false, 4.275f)]
    [InlineData(true, 4.5f)]
    public void A_requested_move_comes_a_little_closer_except_in_the_tutorial(bool inTutorial, float zoom)
    {
        Script.Answer("IsActive", inTutorial);
        Client.Get<MoveCityCameraSignal.Trigger>().Fire(new Vector2(3, 4), 0);
        Assert.Equal(new Vector2(3, 4), Position);
        Assert.Equal(zoom, camera.OrthographicSize, 0.001f);
    }

    [Fact]
    public void Depths_that_differ_by_a_fraction_are_reported()
    {
        controller.SetCameras(camera, NewCamera(1.5f));
        Assert.Equal("UnexpectedCameraDepthValuesException", Assert.Single(Client.Tracker.Errors).Name);
    }

    [Fact]
    public void The_replacement_is_on_only_while_no_other_camera_is()
    {
        var replacement = Client.Find<ReplacementCamera>().Node.Require<Camera>();
        foreach (var enabled in new[] { true, false, true })
        {
            controller.SetCameraEnabled(enabled);
            Host.RunFrames(2);
            Assert.Equal(!enabled, replacement.Enabled);
        }
    }

    private static Camera NewCamera(float depth)
    {
        var made = new Node("camera").Add<Camera>();
        made.Depth = depth;
        return made;
    }
}
