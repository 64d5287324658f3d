namespace Tessary.Client.Core.Content.Localization;

/// <summary>The language was switched, or its texts were updated. Labels with a text key update themselves.</summary>
public sealed class LocalizationUpdatedSignal : Signal<LocalizationUpdatedSignal>;

public sealed class AvailableLocalizationModelUpdatedSignal : Signal<AvailableLocalizationModelUpdatedSignal>;
