using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Text;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Tessary.Platform.Windowing;

/// <summary>
/// Runs a stage in a desktop window, with input and sound. F11 and Alt+Enter switch full screen on and off. While the window is
/// minimised or covered by other windows, the stage runs a few frames per second without drawing.
/// </summary>
public sealed unsafe class WindowHost
{
    private const float UnfocusedRate = 30, LoadingRate = 30, HiddenRate = 10;

    // The longest pause between two frames during loading, in nanoseconds. It is short, because each frame loads only a little.
    private const ulong LoadingPause = 200_000;

    private readonly Stage stage;
    private readonly Screen screen;
    private readonly HostDevice device;
    private readonly InputState input;
    private readonly SdlInput events;
    private readonly Action draw;
    private bool isFullScreen, isAwake, hasFocus = true, isInFrame;
    private Rect? textArea;
    private ulong frameDue;

    private WindowHost(Stage stage, Screen screen, Action<SKCanvas, ChangeMap?> paint)
    {
        this.stage = stage;
        this.screen = screen;
        device = stage.Get<HostDevice>();
        input = stage.Get<InputState>();
        device.Desktop = new SdlDesktop(screen.Window);
        events = new SdlInput(input, screen);
        draw = () =>
        {
            if (!input.IsBehind)
                screen.Draw(paint);
        };
    }

    /// <summary>
    /// Opens a window and runs frames until the player closes the window or the stage asks to quit. Call this on the main thread.
    /// </summary>
    /// <param name="options">The settings of the window and its stage.</param>
    /// <param name="start">Called before the first frame, to fill the new stage.</param>
    /// <returns>The exit code for the process: 0, or 1 if no window could be opened.</returns>
    public static int Run(WindowOptions options, Action<Stage> start)
    {
        SDL_SetAppMetadataProperty(SDL_PROP_APP_METADATA_NAME_STRING, options.Title);
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0"u8);
        SDL_SetHint(SDL_HINT_VIDEO_ALLOW_SCREENSAVER, "1"u8);
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1"u8);

        // The window systems that SDL may use, the preferred one first. X11 is preferred, because Skia finds OpenGL through GLX,
        // a part of X11. Without this list, SDL might choose a driver that draws only to memory and opens no visible window.
        var drivers = Environment.GetEnvironmentVariable("WAYLAND_DISPLAY") is null ? "x11" : "x11,wayland";
        if (OperatingSystem.IsLinux())
        {
            SDL_SetHint(SDL_HINT_VIDEO_DRIVER, drivers);
            X11Clicks.CountOnce();
        }

        try
        {
            using var screen = X11Errors.Survive(() => SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO) ? Screen.Open(options) : null);
            if (screen is null)
            {
                var problem = $"No window can be opened ({SDL_GetError()}).";
                if (OperatingSystem.IsLinux())
                    problem += " Without a display, start under a virtual one: "
                        + $"xvfb-run -s \"-screen 0 1920x1080x24\" \"{Environment.ProcessPath}\"";
                else
                    Say(options.Title, problem);
                options.Stage.Log.Write(LogSeverity.Error, problem, null);
                return 1;
            }

            using var stage = new Stage(options.Stage with { ScreenSize = screen.PixelSize });
            using var speakers = SdlSpeakers.Open(stage.Get<AudioMixer>());
            var host = new WindowHost(stage, screen, stage.Get<Renderer>().Draw);
            host.device.IsFullScreen = options.FullScreen;
            host.device.GraphicsVersion = screen is GlScreen ? screen.Description : "";
            Log.Info($"Drawing with {screen.Description} on {SDL_GetCurrentVideoDriver()}.");
            if (options.UseOpenGl == true && screen is not GlScreen)
                Log.Warning("OpenGL does not work on this machine, so the processor draws.");
            start(stage);
            // Shows what `start` has created. The first frame has much to load and takes a while.
            screen.Draw(stage.Get<Renderer>().Draw);
            SDL_AddEventWatch(&GoOnWhileDragged, GCHandle.ToIntPtr(GCHandle.Alloc(host)));
            while (!stage.QuitRequested)
                host.RunFrame();

            // Hides the window now. The stage may need some time to finish, and the window would look frozen meanwhile.
            SDL_HideWindow(screen.Window);
            return 0;
        }
        finally
        {
            SDL_Quit();
        }
    }

    /// <summary>
    /// Shows a message box of the desktop and waits until the player has closed it. On Windows, this works even without the SDL
    /// library, so that the game can report that the library is missing.
    /// </summary>
    /// <param name="title">The box's title.</param>
    /// <param name="text">The message.</param>
    /// <param name="isProblem">Whether the box warns.</param>
    /// <param name="canOpenWindows">
    /// False if the library that opens windows is damaged. Loading that library could end the program, so a tool of the desktop
    /// shows the box.
    /// </param>
    public static void Say(string title, string text, bool isProblem = true, bool canOpenWindows = true)
    {
        const uint Error = 0x10, Information = 0x40;
        if (OperatingSystem.IsWindows())
            _ = MessageBoxW(0, InLines(text), title, isProblem ? Error : Information);
        else if (canOpenWindows && NativeLibrary.TryLoad("SDL3", typeof(SDL3).Assembly, null, out _))
            SDL_ShowSimpleMessageBox(
                isProblem ? SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR : SDL_MessageBoxFlags.SDL_MESSAGEBOX_INFORMATION,
                title, InLines(text), null);
        else if (OperatingSystem.IsLinux())
            SayWithZenity(title, text);
    }

    /// <summary>
    /// Waits as long as a window does between two frames of a loading screen. So a benchmark without a window can measure how
    /// long loading takes in a window.
    /// </summary>
    public static void RestWhileLoading() => SDL_DelayNS(LoadingPause);

    /// <summary>
    /// Asks a question in a message box of the desktop, and returns whether the player accepts. Closing the box declines. Call
    /// this on the main thread.
    /// </summary>
    /// <param name="isAcceptedByReturn">Whether the Return key accepts. Otherwise it declines, like Escape.</param>
    public static bool Ask(string title, string text, string yes, string no, bool isAcceptedByReturn = true)
    {
        const SDL_MessageBoxButtonFlags Return = SDL_MessageBoxButtonFlags.SDL_MESSAGEBOX_BUTTON_RETURNKEY_DEFAULT;
        const SDL_MessageBoxButtonFlags Escape = SDL_MessageBoxButtonFlags.SDL_MESSAGEBOX_BUTTON_ESCAPEKEY_DEFAULT;
        var words = new[] { title, InLines(text), yes, no }.Select(word => Encoding.UTF8.GetBytes(word + '\0')).ToArray();
        fixed (byte* head = words[0], body = words[1], accept = words[2], decline = words[3])
        {
            var buttons = stackalloc SDL_MessageBoxButtonData[2];
            buttons[0] = new()
            {
                buttonID = 0,
                text = decline,
                flags = isAcceptedByReturn ? Escape : Escape | Return,
            };
            buttons[1] = new()
            {
                buttonID = 1,
                text = accept,
                flags = isAcceptedByReturn ? Return : 0,
            };
            var box = new SDL_MessageBoxData
            {
                flags = SDL_MessageBoxFlags.SDL_MESSAGEBOX_WARNING,
                title = head,
                message = body,
                numbuttons = 2,
                buttons = buttons,
            };
            int chosen;
            return SDL_ShowMessageBox(&box, &chosen) && chosen == 1;
        }
    }

    [DllImport("user32", CharSet = CharSet.Unicode)]
    private static extern int MessageBoxW(nint owner, string text, string title, uint kind);

    private static void SayWithZenity(string title, string text)
    {
        try
        {
            Process.Start("zenity", ["--error", "--no-markup", "--title", title, "--text", text]).WaitForExit();
        }
        catch (Win32Exception)
        {
            // Not every desktop has this tool. The console has the text in any case.
        }
    }

    // Breaks the text into lines. Some desktops do not, and they cut off a text that is wider than the screen.
    private static string InLines(string text) =>
        text.Replace(". ", ".\n", StringComparison.Ordinal).Replace(": ", ":\n", StringComparison.Ordinal);

    /// <summary>
    /// Runs frames while the player drags the window's border or title bar. During a drag, <c>SDL_PollEvent</c> does not return
    /// on Windows and macOS, but SDL still calls this method.
    /// </summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static SDLBool GoOnWhileDragged(nint self, SDL_Event* next)
    {
        // Does nothing while another frame is running. That frame may wait for a message box, and the player can still drag the
        // window behind the box.
        if (next->Type == SDL_EventType.SDL_EVENT_WINDOW_EXPOSED && next->window.data1 != 0
            && GCHandle.FromIntPtr(self).Target is WindowHost { isInFrame: false } host)
        {
            host.Resize();
            host.RunStage(host.draw);
        }

        return true;
    }

    private void RunStage(Action? paint)
    {
        isInFrame = true;
        stage.RunFrame(paint);
        isInFrame = false;
    }

    private void RunFrame()
    {
        SDL_Event next;
        while (SDL_PollEvent(&next))
            Handle(next);
        var flags = SDL_GetWindowFlags(screen.Window);
        var minimised = (flags & SDL_WindowFlags.SDL_WINDOW_MINIMIZED) != 0;
        var hidden = minimised || (flags & SDL_WindowFlags.SDL_WINDOW_OCCLUDED) != 0;
        stage.SetPaused(minimised);
        if (!minimised)
            Resize();
        var isDrawn = !hidden && (!device.IsLoading || SDL_GetTicksNS() >= frameDue);
        do
            RunStage(isDrawn ? draw : null);
        while (input.IsBehind && !stage.QuitRequested);
        ApplyWishes();
        WaitForNextFrame(hidden);
    }

    private void Resize()
    {
        try
        {
            stage.ScreenSize = screen.PixelSize;
        }
        catch (Exception exception)
        {
            Log.Exception(exception, "A change of the screen size");
        }
    }

    private void Handle(in SDL_Event next)
    {
        if (next.Type is >= SDL_EventType.SDL_EVENT_WINDOW_FIRST and <= SDL_EventType.SDL_EVENT_WINDOW_LAST)
            screen.ShowWholePicture();
        switch (next.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT:
                stage.RequestQuit();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
                hasFocus = true;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                hasFocus = false;
                events.Cancel();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
                // Ends a drag. The pointer is at another place in the resized window, so the dragged map would jump.
                events.Cancel();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_ENTER_FULLSCREEN or SDL_EventType.SDL_EVENT_WINDOW_LEAVE_FULLSCREEN:
                device.IsFullScreen = isFullScreen = next.Type == SDL_EventType.SDL_EVENT_WINDOW_ENTER_FULLSCREEN;
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN when SwitchesFullScreen(next.key):
                device.IsFullScreen ^= !next.key.repeat;
                break;
            default:
                events.Handle(next);
                break;
        }
    }

    private static bool SwitchesFullScreen(in SDL_KeyboardEvent key) =>
        key.key == SDL_Keycode.SDLK_F11 || (key.key == SDL_Keycode.SDLK_RETURN && (key.mod & SDL_Keymod.SDL_KMOD_ALT) != 0);

    private void ApplyWishes()
    {
        if (isFullScreen != device.IsFullScreen)
            SDL_SetWindowFullscreen(screen.Window, isFullScreen = device.IsFullScreen);
        if (isAwake != device.KeepScreenAwake)
            _ = (isAwake = device.KeepScreenAwake) ? SDL_DisableScreenSaver() : SDL_EnableScreenSaver();
        if (textArea != input.TextEntryArea)
            events.SetTextArea(textArea = input.TextEntryArea);
    }

    // Limits the frame rate even with vertical sync, because some drivers claim to have vertical sync but do not.
    private void WaitForNextFrame(bool hidden)
    {
        var mode = SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(screen.Window));
        var rate = (mode is not null && mode->refresh_rate > 0 ? mode->refresh_rate : 60) * (screen.HasVerticalSync ? 1.05f : 1);
        if (device.TargetFrameRate > 0)
            rate = Math.Min(rate, device.TargetFrameRate);
        if (device.IsLoading)
            rate = Math.Min(rate, LoadingRate);
        if (hidden || (!hasFocus && input.Hover is null))
            rate = Math.Min(rate, hidden ? HiddenRate : UnfocusedRate);
        var now = SDL_GetTicksNS();
        if (!device.IsLoading || now >= frameDue)
            frameDue = Math.Max(frameDue + (ulong)(1e9 / rate), now);
        var pause = device.IsLoading ? Math.Min(frameDue - now, LoadingPause) : frameDue - now;
        if (pause > 0)
            SDL_DelayNS(pause);
    }
}
