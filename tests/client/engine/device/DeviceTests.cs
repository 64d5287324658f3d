/*
 * Checks what the client makes of its device: the frame rate it asks for, the signals for window
 * and scene changes, the colour grading of cameras and the selection effect. The signals are
 * collected in one list, so their order matters as well as their number. The grading is judged by
 * a pixel of a rendered picture.
 */
using SkiaSharp;
using Tessary.Client.Engine.Device;
using Tessary.Client.Engine.Device.PostProcessing;

namespace Tessary.Client.Tests.Engine.Device;

public sealed class DeviceTests : MapTest
{
    [Fact]
    public void The_game_asks_for_sixty_frames_a_second() => Assert.Equal(60, Host.Stage.Get<HostDevice>().TargetFrameRate);

    [Fact]
    public void Changes_of_the_window_and_of_the_scenes_are_announced_once()
    {
        List<string> heard = [];
        Client.Get<DeviceResolutionChangedSignal>().Listen(() => heard.Add("resized"));
        Client.Get<DeviceOrientationChangeSignal>().Listen(orientation => heard.Add($"{orientation}"));
        Client.Get<SceneLoadedSignal>().Listen((scene, mode) => heard.Add($"{scene.Name} {mode}"));
        Client.Get<SceneUnloadedSignal>().Listen(scene => heard.Add($"{scene.Name} gone"));
        // The screen stays wider than it is high, so only the size is announced. The later change
        // to 900 by 1200 turns it upright and announces the orientation before the size.
        Host.Stage.ScreenSize = new Vector2(1920, 1200);
        Host.RunFrames(3);
        Client.Content.With("scenes/Bare.xml", "<Scene />");
        Host.Stage.Scenes.Load("Bare", SceneLoadMode.Additive);
        Host.Stage.Scenes.Unload("Bare");
        Host.Stage.ScreenSize = new Vector2(900, 1200);
        Host.RunFrames(3);
        Assert.Equal(["resized", "Bare Additive", "Bare gone", "Portrait", "resized"], heard);
    }

    [Fact]
    public void A_camera_takes_the_grading_of_the_volume_on_its_layer()
    {
        var effects = Client.Get<IPostProcessorViewController>();
        var ground = Make("""<Camera background="#ff0000" />""").Require<Camera>();
        var city = Make("<Camera />").Require<Camera>();
        // This volume's black tint would leave no red at all. The grey expected below, with red
        // above 0, therefore shows that only the volume on layer 20 reached the camera.
        Make("""<ColorGrading with="PostProcessVolume" layer="21" tint="#000000" />""");
        Make("""<ColorGrading with="PostProcessVolume" layer="20" saturation="0" />""");
        // Volumes in the scene do nothing until they have been set up.
        Assert.False(effects.IsEffectActive<ColorGrading>());
        effects.SetupPostProcessVolumeComponents();
        effects.EnablePostProcessEffects(ground, city);
        Assert.True(Shown() is { Red: > 0 } grey && grey.Red == grey.Blue);
        effects.SetEffectActive<ColorGrading>(false);
        // With the effect off, the camera's plain background must come back, and the same goes for
        // disabling the effects altogether.
        Assert.Equal(SKColors.Red, Shown());
        effects.SetEffectActive<ColorGrading>(true);
        effects.DisablePostProcessEffects();
        Assert.Equal(SKColors.Red, Shown());
    }

    [Fact]
    public void The_selection_sparkles_as_wide_as_its_building()
    {
        var node = Make("""
            <SelectionEffect effect-width="5"><ParticleEmitter name="sparkles" rate="50" loop="true" /></SelectionEffect>
            """);
        var sparkles = node.GetInChildren<ParticleEmitter>()!;
        Host.RunFor(0.5);
        Assert.False(sparkles.IsPlaying);
        node.Require<SelectionEffect>().Activated = true;
        Assert.True(sparkles.IsPlaying);
        // The width scales the effect along X only, so Y stays at 1.
        AssertNear(new Vector2(0.6667f, 1), node.LocalScale);
    }

    /// <summary>
    /// Takes a small picture in the screen's 16:9 format and reads a pixel right of the middle,
    /// away from the button in the corner.
    /// </summary>
    private SKColor Shown()
    {
        using var picture = Host.TakePicture(new Vector2(64, 36));
        return picture.GetPixel(40, 10);
    }
}
