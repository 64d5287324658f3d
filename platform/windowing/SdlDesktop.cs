using System.ComponentModel;
using System.Diagnostics;
using System.Globalization;
using System.Net.NetworkInformation;
using SDL;
using static SDL.SDL3;

namespace Tessary.Platform.Windowing;

/// <summary>
/// Gives access to the player's desktop, for example to the clipboard. Other programs are started directly and not through a
/// command shell, so that no text can be run as a command.
/// </summary>
internal sealed unsafe class SdlDesktop(SDL_Window* window) : IDesktop
{
    private const ulong NetworkCheckMilliseconds = 2000;

    private ulong networkCheckDue;

    public float Dpi => 96 * (SDL_GetWindowDisplayScale(window) is > 0 and var scale ? scale : 1);

    public CultureInfo Language { get; } =
        CultureInfo.CurrentUICulture is { Name: not ("" or "en-US-POSIX") } named ? named : CultureInfo.GetCultureInfo("en-US");

    // Despite its name, this is the culture that new threads have unless the program chooses another one for them.
    public CultureInfo Formats => CultureInfo.InstalledUICulture;

    // Keeps the answer for a while, because listing the network interfaces takes milliseconds.
    public bool IsNetworkReachable
    {
        get
        {
            if (SDL_GetTicks() >= networkCheckDue)
            {
                field = NetworkInterface.GetIsNetworkAvailable();
                networkCheckDue = SDL_GetTicks() + NetworkCheckMilliseconds;
            }

            return field;
        }
    }

    public string Clipboard
    {
        get => SDL_GetClipboardText() ?? "";
        set => SDL_SetClipboardText(value);
    }

    public bool Open(Uri address)
    {
        if (SDL_OpenURL(address.AbsoluteUri))
            return true;
        Log.Warning($"No browser could be opened: {SDL_GetError()}");
        return false;
    }

    public void Notify(string title, string text)
    {
        SDL_FlashWindow(window, SDL_FlashOperation.SDL_FLASH_UNTIL_FOCUSED);
        if (OperatingSystem.IsLinux())
            Start("notify-send", "--", title, text);
        else if (OperatingSystem.IsMacOS())
            Start("osascript", "-e", "on run a\ndisplay notification (item 2 of a) with title (item 1 of a)\nend", "--", title,
                text);
    }

    private static void Start(string program, params string[] arguments)
    {
        try
        {
            Process.Start(program, arguments).Dispose();
        }
        catch (Win32Exception)
        {
            Log.Info($"Notifications only flash the window, since {program} is not installed.");
        }
    }
}
