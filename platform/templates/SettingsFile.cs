namespace Tessary.Platform.Templates;

internal static class SettingsFile
{
    public static T? Read<T>(AssetLibrary library, string path) where T : class
    {
        // Decodes pictures only when they are drawn, because a settings file may name many pictures that are never shown.
        using var scope = Texture.PutOffDecoding();
        return Markup.Read(library, AssetLibrary.FileOf("settings", path, ".xml")) is { IsBroken: false } root
            ? (T?)new ValueReader(library).FromElement(typeof(T), root)(null)
            : null;
    }
}
