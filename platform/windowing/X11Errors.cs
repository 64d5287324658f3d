using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Tessary.Platform.Windowing;

/// <summary>
/// Lets the program go on after errors of X11, each of which would otherwise end it at once. For example, a damaged OpenGL driver
/// causes such an error when the window opens, although the processor can draw instead.
/// </summary>
internal static unsafe class X11Errors
{
    private const string Library = "libX11.so.6";

    /// <summary>Does some work, whatever errors of X11 happen meanwhile. Later errors end the program again.</summary>
    public static T Survive<T>(Func<T> work)
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad(Library, out _))
            return work();
        delegate* unmanaged[Cdecl]<nint, nint, int> goOn = &GoOn;
        var earlier = XSetErrorHandler((nint)goOn);
        try
        {
            return work();
        }
        finally
        {
            _ = XSetErrorHandler(earlier);
        }
    }

    [DllImport(Library)]
    private static extern nint XSetErrorHandler(nint handler);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int GoOn(nint display, nint error) => 0;
}
