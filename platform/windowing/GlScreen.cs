/*
 * Opens a window with an OpenGL context and lets Skia draw into it. TryOpen hands the window and
 * both contexts to the new screen, or destroys what it created and returns null. Resize has to run
 * before the first Paint, because it creates the surface that Paint draws on. Present then submits
 * the drawing and swaps the buffers.
 */
using System.Runtime.InteropServices;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Tessary.Platform.Windowing;

/// <summary>Draws with Skia directly into the window's OpenGL frame buffer.</summary>
internal sealed unsafe class GlScreen : Screen
{
    /// <summary>
    /// Used both to request the window's buffer and to describe it to Skia, so the two must agree.
    /// </summary>
    private const int StencilBits = 8;
    private const int GlRenderer = 0x1F01, GlVersion = 0x1F02;
    /// <summary>
    /// In bytes: 512 × 1,048,576 = 536,870,912.
    /// </summary>
    private const long TextureBudget = 512L << 20;

    private static readonly string[] SoftwareRenderers =
        ["llvmpipe", "softpipe", "swrast", "software rasterizer", "swiftshader", "gdi generic", "microsoft basic render"];

    private readonly SDL_GLContextState* context;
    private readonly GRContext skia;
    private SKSurface? surface;

    private GlScreen(SDL_Window* window, SDL_GLContextState* context, GRContext skia) : base(window)
    {
        this.context = context;
        this.skia = skia;
        skia.SetResourceCacheLimit(TextureBudget);
        // Needs a current context, which SDL_GL_CreateContext has left behind. The result is false
        // if the interval is refused.
        HasVerticalSync = SDL_GL_SetSwapInterval(1);
        Description = $"OpenGL {Ask(GlVersion)}".TrimEnd();
    }

    public override string Description { get; }

    public static Screen? TryOpen(WindowOptions options)
    {
        // SDL reads these attributes when it creates the window and the context, so they are set
        // before both.
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, StencilBits);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 0);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 2);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
        var window = CreateWindow(options, SDL_WindowFlags.SDL_WINDOW_OPENGL);
        if (window is null)
            return null;
        var context = SDL_GL_CreateContext(window);
        // An explicit true accepts even a software renderer. Otherwise the renderer's name
        // decides, which can only be asked once the context exists.
        if (context is not null && (options.UseOpenGl == true || HasGraphicsCard()))
        {
            // Lets Skia look up the OpenGL functions itself. SDL's lookup also returns addresses for functions that do not exist,
            // and Skia would call them.
            using var functions = GRGlInterface.Create();
            if (functions is not null && GRContext.CreateGl(functions) is { } skia)
                return new GlScreen(window, context, skia);
        }

        if (context is not null)
            SDL_GL_DestroyContext(context);
        SDL_DestroyWindow(window);
        return null;
    }

    /// <summary>
    /// Finds a name anywhere in the text and in any case, so "LLVMPIPE (256 bits)" counts as
    /// software.
    /// </summary>
    internal static bool IsSoftware(string renderer) =>
        SoftwareRenderers.Any(name => renderer.Contains(name, StringComparison.OrdinalIgnoreCase));

    protected override void Resize(int width, int height)
    {
        surface?.Dispose();
        // Frame buffer 0 is the window's own. OpenGL counts its rows from the bottom, hence the
        // BottomLeft origin below; otherwise the picture would be upside down.
        var buffer = new GRGlFramebufferInfo(0, SKColorType.Rgba8888.ToGlSizedFormat());
        using var target = new GRBackendRenderTarget(width, height, 0, StencilBits, buffer);
        surface = SKSurface.Create(skia, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
    }

    protected override void Paint(Action<SKCanvas, ChangeMap?> paint)
    {
        var canvas = surface!.Canvas;
        var depth = canvas.Save();
        try
        {
            paint(canvas, null);
        }
        finally
        {
            // Runs even if painting throws, so that no leftover clip or transform reaches the next
            // frame.
            canvas.RestoreToCount(depth);
        }
    }

    protected override void Present(bool showsWholePicture)
    {
        // Skia queues its commands, so they must be submitted before the swap shows the buffer.
        skia.Flush();
        SDL_GL_SwapWindow(Window);
    }

    protected override void Release()
    {
        // The OpenGL context goes last, because Skia still needs it to free its textures and
        // buffers.
        surface?.Dispose();
        skia.AbandonContext(releaseResources: true);
        skia.Dispose();
        SDL_GL_DestroyContext(context);
    }

    // Returns false if OpenGL only emulates a graphics card on the processor. That is many times slower than drawing on the
    // processor without OpenGL.
    private static bool HasGraphicsCard() => Ask(GlRenderer) is { } renderer && !IsSoftware(renderer);

    private static string? Ask(int name)
    {
        var getString = (delegate* unmanaged<int, byte*>)SDL_GL_GetProcAddress("glGetString"u8);
        // A null pointer from OpenGL also becomes null, which HasGraphicsCard treats as no card.
        return getString is null ? null : Marshal.PtrToStringUTF8((nint)getString(name));
    }
}
