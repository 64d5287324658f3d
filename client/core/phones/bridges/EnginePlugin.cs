namespace Tessary.Client.Core.Phones.Bridges;

/// <summary>The calls of the iOS plug-in, as they answer on every other system: with a log line and a neutral value.</summary>
public static class EnginePlugin
{
    /// <summary>Not the true figure, which is <see cref="HostDevice.FreeDiskBytes"/>.</summary>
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
