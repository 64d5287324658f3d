namespace Tessary.Client.Core.Frame.Storage;

/// <summary>
/// Moves the identifier of an older Android installation from its former key to the current one, so that the server still
/// recognises the installation.
/// </summary>
public static class InstallIdMigration
{
    public static void Migrate(string fromKey, string toKey, bool isAndroid)
    {
        if (!PlayerPrefsHelper.HasKey(fromKey))
            return;
        if (isAndroid)
            Move(fromKey, toKey);
        else
            Log.Info("[InstallID Migration] Deleted old entry on iOS");
        PlayerPrefsHelper.DeleteKey(fromKey);
    }

    private static void Move(string fromKey, string toKey)
    {
        if (PlayerPrefsHelper.GetString(fromKey) is not { Length: > 0 } id)
            return;
        PlayerPrefsHelper.SetString(toKey, id);
        Log.Info($"[InstallID Migration] Migrated the old id to key {toKey}");
    }
}
