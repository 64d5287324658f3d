using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Tessary.Platform.Windowing;

/// <summary>Skia drawing on the processor, copied to the window after every frame.</summary>
internal sealed unsafe class RasterScreen(SDL_Window* window) : Screen(window)
{
    private SDL_Surface* pixels;
    private BandedSurface? surface;

    public override string Description => "the processor";

    public static Screen? TryOpen(WindowOptions options)
    {
        // X11 shows plain pixels by itself; SDL would otherwise send them through the OpenGL that is missing or unwanted.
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

    protected override void Paint(Action<SKCanvas> paint) => surface!.Draw(paint);

    protected override void Present()
    {
        SDL_BlitSurface(pixels, null, SDL_GetWindowSurface(Window), null);
        SDL_UpdateWindowSurface(Window);
    }

    protected override void Release()
    {
        surface?.Dispose();
        SDL_DestroySurface(pixels);
    }
}
