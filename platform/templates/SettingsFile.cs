namespace Tessary.Platform.Templates;

internal static class SettingsFile
{
    public static T? Read<T>(AssetLibrary library, string path) where T : class =>
        Markup.Read(library, AssetLibrary.FileOf("settings", path, ".xml")) is { IsBroken: false } root
            ? (T?)new ValueReader(library).FromElement(typeof(T), root)(null)
            : null;
}
