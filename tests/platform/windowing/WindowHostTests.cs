/*
 * Runs the real window host on SDL's dummy drivers and checks its start, its fallback from OpenGL,
 * its input and its frame timing. Run blocks until the stage is asked to quit, so a test does its
 * work in the start callback and in handlers of frame phases, and looks at the exit code, the log
 * or what it collected afterwards. Input is made by pushing SDL events into the real queue.
 */
using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using Tessary.Platform.Windowing;
using static SDL.SDL3;

namespace Tessary.Platform.Tests.Windowing;

/// <summary>The real host on SDL's drivers that show and sound nothing.</summary>
public sealed unsafe class WindowHostTests
{
    /// <summary>
    /// Static because OnEvent, which native code calls, must be static and cannot capture a test's
    /// variables.
    /// </summary>
    private static Action whenFullScreen = () => { };

    private readonly RecordedLog log = new();

    [Fact]
    public void Without_a_display_it_says_what_to_do_and_fails()
    {
        // No driver has this name, so the host must fail before it calls the start action.
        Assert.Equal(1, Run("none", _ => Assert.Fail("There is no window to start in.")));
        Assert.Contains("xvfb-run", Assert.Single(log.Errors));
    }

    /// <summary>
    /// Both cases fall back to drawing by processor and end with 0. With null the choice was left
    /// to the host, so the log stays free of the message.
    /// </summary>
    [Theory]
    [InlineData(true, true)]
    [InlineData(null, false)]
    public void The_processor_draws_where_OpenGL_does_not_work_and_says_so_if_OpenGL_was_asked_for(bool? isAsked, bool isSaid)
    {
        Assert.Equal(0, Run("dummy", stage => stage.RequestQuit(), isAsked));
        Assert.Equal(isSaid, log.Lines.Any(line => line.StartsWith("OpenGL does not work", StringComparison.Ordinal)));
    }

    [Fact]
    public void Mouse_and_fingers_become_touches_counted_from_the_bottom_left()
    {
        List<string> seen = [];
        var code = Run("dummy", stage =>
        {
            var input = stage.Get<InputState>();
            Push(new SDL_Event
            {
                button =
                new() { type = SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN, button = 1, x = 30, y = 100 }
            });
            Push(new SDL_Event { tfinger = new() { type = SDL_EventType.SDL_EVENT_FINGER_DOWN, x = 0.5f, y = 0.25f } });
            Push(new SDL_Event { tfinger = new() { type = SDL_EventType.SDL_EVENT_FINGER_UP, x = 0.5f, y = 0.25f } });
            Push(new SDL_Event { window = new() { type = SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST } });
            // The window is 600 high, so the mouse at y = 100 from the top becomes 500, and the
            // finger at (0.5, 0.25) of 800 × 600 becomes (400, 450). The mouse is finger 0 and the
            // first real finger 1. A touch shows one phase a frame, so beginning and end appear in
            // separate frames, although the quit is already queued in the first.
            stage.On(FramePhase.Events, () =>
            {
                seen.AddRange(input.Touches.ToArray().Select(touch =>
                    $"{touch.FingerId} {touch.Phase} {touch.Position.X} {touch.Position.Y}"));
                Assert.False(stage.IsPaused);
                Push(new SDL_Event { type = (uint)SDL_EventType.SDL_EVENT_QUIT });
            });
        });
        Assert.Equal(["0 Began 30 500", "1 Began 400 450", "0 Canceled 30 500", "1 Ended 400 450"], seen);
        Assert.Equal(0, code);
        Assert.Empty(log.Errors);
    }

    /// <summary>
    /// Mesa's name alone proves nothing: it also appears before a real Intel card.
    /// </summary>
    [Theory]
    [InlineData("llvmpipe (LLVM 15.0.6, 256 bits)", true)]
    [InlineData("Google SwiftShader", true)]
    [InlineData("GDI Generic", true)]
    [InlineData("Mesa Intel(R) UHD Graphics 620 (KBL GT2)", false)]
    [InlineData("NVIDIA GeForce RTX 3060/PCIe/SSE2", false)]
    public void An_OpenGL_without_a_graphics_card_is_told_by_its_name(string renderer, bool isSoftware) =>
        Assert.Equal(isSoftware, GlScreen.IsSoftware(renderer));

    /// <summary>
    /// The first value is a path made in a temporary device folder; one ending in a slash makes an
    /// empty folder. An empty "dri" is no sign of a card, but a display on a named host is enough
    /// without any device, since the card may be on that machine.
    /// </summary>
    [Theory]
    [InlineData("null", ":0", false)]
    [InlineData("dri/", ":0", false)]
    [InlineData("dri/renderD128", ":0", true)]
    [InlineData("nvidia0", ":0", true)]
    [InlineData("null", "localhost:10.0", true)]
    [InlineData("null", null, false)]
    public void OpenGL_is_asked_unless_there_can_be_no_graphics_card(string device, string? display, bool isAsked)
    {
        var devices = Directory.CreateTempSubdirectory("tessary-");
        Directory.CreateDirectory(Path.Combine(devices.FullName, Path.GetDirectoryName(device)!));
        if (!device.EndsWith('/'))
            File.WriteAllText(Path.Combine(devices.FullName, device), "");
        Assert.Equal(isAsked, GraphicsCard.MayExist(devices.FullName, display));
        devices.Delete(recursive: true);
    }

    [Fact]
    public void All_that_was_done_during_a_slow_frame_is_seen_in_order_before_the_next_picture()
    {
        List<string> seen = [];
        Run("dummy", stage =>
        {
            var input = stage.Get<InputState>();
            for (var click = 0; click < 2; click++)
            {
                Push(new() { button = new() { type = SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN, button = 1 } });
                Push(new() { button = new() { type = SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP, button = 1 } });
            }

            // A letter key yields two strokes, the key "B" and then its text "b", while Enter
            // yields the key alone.
            Push(KeyDown(SDL_Keycode.SDLK_B, SDL_Scancode.SDL_SCANCODE_B));
            Push(KeyDown(SDL_Keycode.SDLK_RETURN, SDL_Scancode.SDL_SCANCODE_RETURN));
            Push(KeyDown(SDL_Keycode.SDLK_C, SDL_Scancode.SDL_SCANCODE_C));
            stage.On(FramePhase.Events, () =>
            {
                seen.AddRange(input.Touches.ToArray().Select(touch => $"{touch.Phase}"));
                seen.AddRange(input.Strokes.ToArray().Select(stroke => stroke.Text ?? $"{stroke.Key}"));
            });
            stage.On(FramePhase.PreRender, () =>
            {
                // Events are spread over several frames so that no press is lost, and quitting
                // before the backlog is empty would cut the list short.
                if (!input.IsBehind)
                    stage.RequestQuit();
            });
        });
        Assert.Equal(["Began", "Ended", "Began", "Ended", "B", "b", "Enter", "C", "c"], seen);
    }

    [Fact]
    public void The_game_goes_on_while_the_player_holds_the_border()
    {
        long framesWhileHeld = 0, framesWithinFrames = 0;
        Run("dummy", stage =>
        {
            // SDL calls event watchers during the push itself, so a frame run by the host's
            // watcher has already been counted when Push returns. Between frames that must be one
            // frame; from a handler within a frame it must be none, since a frame must not start
            // inside another.
            long FramesWhileDragged()
            {
                var before = stage.Time.Frame;
                Push(new() { window = new() { type = SDL_EventType.SDL_EVENT_WINDOW_EXPOSED, data1 = 1 } });
                return stage.Time.Frame - before;
            }

            // The watcher and its action are in place before full screen is asked for, so the
            // event cannot be missed.
            SDL_AddEventWatch(&OnEvent, 0);
            whenFullScreen = () => framesWhileHeld = FramesWhileDragged();
            stage.Get<HostDevice>().IsFullScreen = true;
            stage.On(FramePhase.Events, () =>
            {
                framesWithinFrames += FramesWhileDragged();
                if (stage.Time.Frame > 2)
                    stage.RequestQuit();
            });
        });
        Assert.Equal((1, 0), (framesWhileHeld, framesWithinFrames));
        Assert.Empty(log.Errors);
    }

    [Fact]
    public void Frames_keep_to_the_target_rate()
    {
        var watch = new Stopwatch();
        Run("dummy", stage =>
        {
            stage.Get<HostDevice>().TargetFrameRate = 20;
            watch.Start();
            stage.On(FramePhase.Events, () =>
            {
                if (stage.Time.Frame == 8)
                    stage.RequestQuit();
            });
        });
        // At 20 frames a second, the seven gaps between eight frames take 350 ms; 10 ms are left
        // for inexact timers. There is no upper limit, so a busy machine does not fail the test.
        Assert.True(watch.ElapsedMilliseconds >= 340, $"Eight frames took only {watch.ElapsedMilliseconds} ms.");
    }

    /// <summary>Called between two frames, when SDL has the say, as it has while the border is held.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static SDLBool OnEvent(nint _, SDL_Event* next)
    {
        if (next->Type == SDL_EventType.SDL_EVENT_WINDOW_ENTER_FULLSCREEN)
            whenFullScreen();
        return true;
    }

    private static SDL_Event KeyDown(SDL_Keycode key, SDL_Scancode scancode) =>
        new() { key = new() { type = SDL_EventType.SDL_EVENT_KEY_DOWN, key = key, scancode = scancode } };

    /// <summary>
    /// SDL copies the event into its queue, so the address of a parameter is enough.
    /// </summary>
    private static void Push(SDL_Event made) => SDL_PushEvent(&made);

    private int Run(string videoDriver, Action<Stage> start, bool? useOpenGl = null)
    {
        // Override priority beats a driver chosen in the environment. The hints must be set before
        // the host starts SDL, which reads them then.
        SDL_SetHintWithPriority(SDL_HINT_VIDEO_DRIVER, videoDriver, SDL_HintPriority.SDL_HINT_OVERRIDE);
        SDL_SetHintWithPriority(SDL_HINT_AUDIO_DRIVER, "dummy", SDL_HintPriority.SDL_HINT_OVERRIDE);
        var options = new WindowOptions
        {
            Size = new Vector2(800, 600),
            UseOpenGl = useOpenGl,
            Stage = new StageOptions { Log = log },
        };
        return WindowHost.Run(options, start);
    }
}
