using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Tessary.Platform.Windowing;

/// <summary>
/// Makes each click count once. X11 reports a press of the mouse twice: of the device, and of the pointer that it moves. SDL
/// ignores the second report only while the button is down, but window managers may hold it back until a short click is over. So
/// SDL gets the pointer's reports alone.
/// </summary>
internal static unsafe class X11Clicks
{
    private const int GenericEvent = 35, ButtonPress = 4, ButtonRelease = 5;

    public static void CountOnce() => SDL_SetX11EventHook(&IsForSdl, 0);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static SDLBool IsForSdl(nint data, nint happened)
    {
        var report = (Report*)happened;
        return report->Type != GenericEvent || report->Kind is not (ButtonPress or ButtonRelease) || report->Click is null
            || report->Click->Button != 1 || report->Click->Device != report->Click->Source;
    }

    /// <summary>How Xlib's XGenericEventCookie begins.</summary>
    [StructLayout(LayoutKind.Sequential)]
    private struct Report
    {
        public int Type;
        public CULong Serial;
        public int IsSent;
        public nint Display;
        public int Extension, Kind;
        public uint Number;
        public Click* Click;
    }

    /// <summary>How XInput's XIDeviceEvent begins.</summary>
    [StructLayout(LayoutKind.Sequential)]
    private struct Click
    {
        public int Type;
        public CULong Serial;
        public int IsSent;
        public nint Display;
        public int Extension, Kind;
        public CULong Time;
        public int Device, Source, Button;
    }
}
