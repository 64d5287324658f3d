using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Tessary.Platform.Windowing;

/// <summary>
/// Makes each click count once. X11 reports every mouse click twice: once for the mouse as a device, and once for the pointer on
/// the screen. This class passes only the pointer's reports on to SDL. SDL itself would miss duplicates that a window manager
/// delays.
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

    /// <summary>The first fields of Xlib's XGenericEventCookie.</summary>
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

    /// <summary>The first fields of XInput's XIDeviceEvent.</summary>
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
