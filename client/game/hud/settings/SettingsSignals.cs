namespace Tessary.Client.Game.Hud.Settings;

public sealed class SupportUrlReceivedSignal : Signal<SupportUrlReceivedSignal, string?>;

public sealed class PrivacyUrlReceivedSignal : Signal<PrivacyUrlReceivedSignal, string?>;
