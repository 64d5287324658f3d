namespace Tessary.Client.Core.Frame.Storage;

/// <summary>A random identifier of this installation. It stays the same until the preferences are deleted.</summary>
public static class InstallIdHelper
{
    private const string Key = "INSTALL_ID";

    /// <summary>Null until <see cref="Setup"/>.</summary>
    public static string? InstallId => Stage.Current.Get<State>().InstallId;

    public static void Setup()
    {
        InstallIdMigration.Migrate("DEVICE_ID_FOR_PUSH_API", Key, BuildDefines.IsAndroid);
        if (PlayerPrefsHelper.GetString(Key).Length == 0)
            PlayerPrefsHelper.SetString(Key, CreateInstallId());
        Stage.Current.Get<State>().InstallId = PlayerPrefsHelper.GetString(Key);
    }

    public static string CreateInstallId() => Guid.NewGuid().ToString();

    private sealed class State
    {
        public string? InstallId { get; set; }
    }
}
