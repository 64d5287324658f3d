using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Tessary.Platform.Windowing;

/// <summary>Draws with Skia on the processor, and copies the changed parts of each frame to the window.</summary>
internal sealed unsafe class RasterScreen(SDL_Window* window) : Screen(window)
{
    private SDL_Surface* pixels;

    private BandedSurface? surface;

    private static ReadOnlySpan<byte> Mark => "tessary.shown"u8;

    public override string Description => "the processor";

    public static Screen? TryOpen(WindowOptions options)
    {
        // Sends the pixels directly to X11. By default, SDL would show them with OpenGL, which is either missing or not wanted.
        if (SDL_GetCurrentVideoDriver() == "x11")
            SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0"u8);
        var window = CreateWindow(options, 0);
        return window is null ? null : new RasterScreen(window);
    }

    protected override void Resize(int width, int height)
    {
        Release();
        pixels = SDL_CreateSurface(width, height, SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888);
        var format = new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Premul);
        surface = new BandedSurface(format, pixels->pixels, pixels->pitch);
    }

    protected override void Paint(Action<SKCanvas, ChangeMap?> paint) => surface!.Update(paint);

    protected override void Present(bool showsWholePicture)
    {
        // SDL creates a new surface whenever the window has changed. The property `Mark` is set as soon as a whole frame was
        // copied to the surface. So a surface without `Mark` is new and needs the whole frame.
        var shown = SDL_GetWindowSurface(Window);
        var marks = SDL_GetSurfaceProperties(shown);
        if (showsWholePicture || !SDL_GetBooleanProperty(marks, Mark, false))
        {
            SDL_BlitSurface(pixels, null, shown, null);
            SDL_UpdateWindowSurface(Window);
            SDL_SetBooleanProperty(marks, Mark, true);
            return;
        }

        var areas = stackalloc SDL_Rect[surface!.Changed.Count];
        for (var i = 0; i < surface.Changed.Count; i++)
        {
            var area = surface.Changed[i];
            areas[i] = new SDL_Rect { x = area.Left, y = area.Top, w = area.Width, h = area.Height };
            SDL_BlitSurface(pixels, &areas[i], shown, &areas[i]);
        }

        if (surface.Changed.Count > 0)
            SDL_UpdateWindowSurfaceRects(Window, areas, surface.Changed.Count);
    }

    protected override void Release()
    {
        surface?.Dispose();
        SDL_DestroySurface(pixels);
    }
}
