namespace Tessary.Client.Game.Hud.Settings;

public sealed class SupportUrlReceivedSignal : Signal<SupportUrlReceivedSignal, string?>;

public sealed class PrivacyUrlReceivedSignal : Signal<PrivacyUrlReceivedSignal, string?>;

public sealed class PlayMusicSettingChangedSignal : Signal<PlayMusicSettingChangedSignal, bool>;

/// <summary>The argument says whether graphic effects, such as the weather, are switched on.</summary>
public sealed class WeatherSettingChangedSignal : Signal<WeatherSettingChangedSignal, bool>;

public sealed class SettingsShowPremiumConfirmationSettingChangedSignal
    : Signal<SettingsShowPremiumConfirmationSettingChangedSignal, bool>;
