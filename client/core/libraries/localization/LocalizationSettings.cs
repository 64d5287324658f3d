namespace Tessary.Client.Core.Libraries.Localization;

public sealed class LocaDebugSettings
{
    public bool ShowLocaFromDevJsont { get; set; }

    public bool ShowTranslationWithKey { get; set; }
}

public sealed class LocalizationSettings
{
    /// <summary>The shipped settings, if there are any.</summary>
    public static LocalizationSettings? Instance =>
        Stage.Current.Assets.LoadSettings<LocalizationSettings>("Localization/LocalizationSettings");

    /// <summary>What the names of the shipped text tables begin with.</summary>
    public string GeneratedFilesPrefix { get; set; } = "";

    public LocaDebugSettings DebugSettings { get; set; } = new();

    /// <summary>The preferred locale of each language, for devices set to a region the game does not have.</summary>
    public List<Locale> DefaultLanguages { get; set; } = [];

    public LocalizationDataCollection? LoadTable(string name) =>
        Stage.Current.Assets.Load<LocalizationDataCollection>($"Localization/{GeneratedFilesPrefix}{name}");
}
