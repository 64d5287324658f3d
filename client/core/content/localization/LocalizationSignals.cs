namespace Tessary.Client.Core.Content.Localization;

/// <summary>The language was switched, or its texts were renewed. Labels with a key follow by themselves.</summary>
public sealed class LocalizationUpdatedSignal : Signal<LocalizationUpdatedSignal>;

public sealed class AvailableLocalizationModelUpdatedSignal : Signal<AvailableLocalizationModelUpdatedSignal>;
