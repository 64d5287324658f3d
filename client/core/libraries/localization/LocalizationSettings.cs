namespace Tessary.Client.Core.Libraries.Localization;

public sealed class LocaDebugSettings
{
    public bool ShowLocaFromDevJsont { get; set; }

    public bool ShowTranslationWithKey { get; set; }
}

public sealed class LocalizationSettings
{
    /// <summary>The settings that ship with the game, or null if there are none.</summary>
    public static LocalizationSettings? Instance =>
        Stage.Current.Assets.LoadSettings<LocalizationSettings>("Localization/LocalizationSettings");

    /// <summary>The prefix in the names of the text tables that ship with the game.</summary>
    public string GeneratedFilesPrefix { get; set; } = "";

    public LocaDebugSettings DebugSettings { get; set; } = new();

    /// <summary>The preferred locale for each language. Used if the game has the device's language, but not its region.</summary>
    public List<Locale> DefaultLanguages { get; set; } = [];

    public LocalizationDataCollection? LoadTable(string name) =>
        Stage.Current.Assets.Load<LocalizationDataCollection>($"Localization/{GeneratedFilesPrefix}{name}");
}
