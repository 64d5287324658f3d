namespace Tessary.Client.Core.Frame.Storage;

/// <summary>Older Android installations kept their identifier under another key, and the server knows them by it.</summary>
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
