namespace Tessary.Client.Core.Phones.Bridges;

/// <summary>Replaces the iOS plug-in on all other systems. Most methods only write a log line and return a fixed value.</summary>
public static class EnginePlugin
{
    /// <summary>Returns a made-up number. The real free disk space is <see cref="HostDevice.FreeDiskBytes"/>.</summary>
    public static long GetFreeDiskSpace()
    {
        Log.Info("GetFreeDiskSpace: iOS Plugin does not work in editor...");
        return 999_999_999;
    }

    public static void Test() => Log.Info("Test: iOS Plugin does not work on this platform...");

    public static void AlertBox(string title, string message, string buttonText) =>
        Log.Info($"Title: {title}\nMessage: {message}\nAlertBox not working in the Editor.");

    public static void OpeniOSSettingsApp()
    {
    }

    public static bool AddSkipBackupAttributeToItemAtURL(string path) =>
        Unavailable(nameof(AddSkipBackupAttributeToItemAtURL), true);

    public static string GetApplicationDirectory() => Unavailable(nameof(GetApplicationDirectory), "");

    public static string GetBuildNumber() => Unavailable(nameof(GetBuildNumber), "0");

    public static string GetVersion() => Unavailable(nameof(GetVersion), "0");

    public static bool CanOpenUrl(string url) => Unavailable(nameof(CanOpenUrl), false);

    private static T Unavailable<T>(string call, T answer)
    {
        Log.Info($"{call} does not work on this platform...");
        return answer;
    }
}
