using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Tessary.Platform.Windowing;

/// <summary>A window and the way its pixels are drawn and shown.</summary>
internal abstract unsafe class Screen(SDL_Window* window) : IDisposable
{
    private Vector2 size;
    private bool showsWholePicture;

    public SDL_Window* Window => window;

    public abstract string Description { get; }

    public bool HasVerticalSync { get; protected init; }

    public Vector2 PixelSize
    {
        get
        {
            int width, height;
            SDL_GetWindowSizeInPixels(window, &width, &height);
            return Vector2.Max(new Vector2(width, height), Vector2.One);
        }
    }

    /// <summary>The number of pixels per unit of the window's own coordinates.</summary>
    public float Density => SDL_GetWindowPixelDensity(window) is > 0 and var density ? density : 1;

    /// <summary>
    /// Opens a window that draws with OpenGL if that is useful, and otherwise on the processor. Returns null if no window can be
    /// opened.
    /// </summary>
    public static Screen? Open(WindowOptions options)
    {
        var asksOpenGl = options.UseOpenGl ?? GraphicsCard.MayExist();
        var screen = (asksOpenGl ? GlScreen.TryOpen(options) : null) ?? RasterScreen.TryOpen(options);
        if (screen is null)
            return null;
        var size = options.Size / screen.Density ?? DefaultSize();
        SDL_SetWindowMinimumSize(screen.Window, 640, 360);
        SDL_SetWindowSize(screen.Window, (int)size.X, (int)size.Y);
        SDL_SetWindowPosition(screen.Window, (int)SDL_WINDOWPOS_CENTERED, (int)SDL_WINDOWPOS_CENTERED);
        if (options.Icon is { } icon && !OperatingSystem.IsWindows())
            SetIcon(screen.Window, options.Stage.Content.Read(icon));
        SDL_ShowWindow(screen.Window);
        SDL_SyncWindow(screen.Window);
        return screen;
    }

    public void Draw(Action<SKCanvas, ChangeMap?> paint)
    {
        if (size != PixelSize)
        {
            size = PixelSize;
            Resize((int)size.X, (int)size.Y);
        }

        try
        {
            Paint(paint);
        }
        finally
        {
            Present(showsWholePicture);
            showsWholePicture = false;
        }
    }

    /// <summary>
    /// Makes the next frame show the whole picture instead of only what has changed, because the desktop may have lost parts of
    /// the old picture.
    /// </summary>
    public void ShowWholePicture() => showsWholePicture = true;

    public void Dispose()
    {
        Release();
        SDL_DestroyWindow(window);
    }

    protected static SDL_Window* CreateWindow(WindowOptions options, SDL_WindowFlags flags) => SDL_CreateWindow(
        options.Title, 640, 360, flags | SDL_WindowFlags.SDL_WINDOW_RESIZABLE
        | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY | SDL_WindowFlags.SDL_WINDOW_HIDDEN);

    protected abstract void Resize(int width, int height);

    protected abstract void Paint(Action<SKCanvas, ChangeMap?> paint);

    /// <param name="showsWholePicture">Whether the unchanged parts of the picture must be shown again too.</param>
    protected abstract void Present(bool showsWholePicture);

    protected abstract void Release();

    private static void SetIcon(SDL_Window* window, byte[]? file)
    {
        using var data = SKData.CreateCopy(file ?? []);
        using var codec = SKCodec.Create(data);
        if (codec is null)
            return;
        using var picture = SKBitmap.Decode(
            codec, new SKImageInfo(codec.Info.Width, codec.Info.Height, SKColorType.Bgra8888, SKAlphaType.Unpremul));
        if (picture is null)
            return;
        var surface = SDL_CreateSurfaceFrom(
            picture.Width, picture.Height, SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888, picture.GetPixels(), picture.RowBytes);
        SDL_SetWindowIcon(window, surface);
        SDL_DestroySurface(surface);
    }

    private static Vector2 DefaultSize()
    {
        var display = SDL_GetPrimaryDisplay();
        var size = new Vector2(1600, 900) * Math.Max(SDL_GetDisplayContentScale(display), 1);
        SDL_Rect room;
        return SDL_GetDisplayUsableBounds(display, &room)
            ? size * Math.Min(1, 0.9f * Math.Min(room.w / size.X, room.h / size.Y))
            : size;
    }
}
