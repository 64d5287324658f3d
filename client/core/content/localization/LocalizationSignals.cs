namespace Tessary.Client.Core.Content.Localization;

public sealed class LocalizationUpdatedSignal : Signal<LocalizationUpdatedSignal>;
