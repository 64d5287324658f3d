namespace Tessary.Platform.Templates;

internal static class SettingsFile
{
    public static T? Read<T>(AssetLibrary library, string path) where T : class
    {
        // Decodes no pictures yet: the file may name one for every case, and few cases occur.
        using var scope = Texture.PutOffDecoding();
        return Markup.Read(library, AssetLibrary.FileOf("settings", path, ".xml")) is { IsBroken: false } root
            ? (T?)new ValueReader(library).FromElement(typeof(T), root)(null)
            : null;
    }
}
