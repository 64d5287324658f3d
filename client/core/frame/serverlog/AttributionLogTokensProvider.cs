/*
 * Decides whether a marketing event can be sent on this platform, and under which name. The
 * platform's tokens come from an optional settings record, read at first use, while the analytics
 * names are a fixed table in the code. GetToken joins the two and gives null if either is missing.
 * AttributionApiHelper takes that null as "do not send", and then uses IsConfigured to tell a
 * platform without attribution from a missing event token.
 */
using Tessary.Client.Core.Frame.Settings;

namespace Tessary.Client.Core.Frame.ServerLog;

/// <summary>
/// The tokens for the attribution service. They are an optional setting: a platform without them has no attribution.
/// </summary>
public sealed class AttributionTokens
{
    /// <summary>
    /// Stays empty if there is no settings record, which makes IsConfigured false and keeps missing
    /// event tokens from being reported.
    /// </summary>
    public string AppToken { get; init; } = "";

    /// <summary>
    /// An event that is not listed and one with an empty token are treated alike: GetToken returns
    /// null for both.
    /// </summary>
    public Dictionary<AttributionEventType, string> EventTokens { get; init; } = [];
}

/// <summary>An event's name in the analytics, and its token for the attribution service.</summary>
public sealed record AttributionToken(string AnalyticsEventName, string PlatformToken);

public sealed class AttributionLogTokensProvider(ISettings settings)
{
    /// <summary>
    /// An event that is missing here gets no token from GetToken, even if the settings have one.
    /// The names do not always follow the members: ReachArmory is "retention_3d".
    /// </summary>
    private static readonly Dictionary<AttributionEventType, string> AnalyticsEventNames = new()
    {
        [AttributionEventType.AppleLoginConfirm] = "applelogin_confirm",
        [AttributionEventType.AppleLoginSuccess] = "applelogin_success",
        [AttributionEventType.AppleRegisterConfirm] = "appleregister_confirm",
        [AttributionEventType.AppleRegisterSuccess] = "appleregister_success",
        [AttributionEventType.FBLoginConfirm] = "fblogin_confirm",
        [AttributionEventType.FBLoginSuccess] = "fblogin_success",
        [AttributionEventType.FBRegisterConfirm] = "fbregister_confirm",
        [AttributionEventType.FBRegisterSuccess] = "fbregister_success",
        [AttributionEventType.GuestConfirm] = "guest_confirm",
        [AttributionEventType.GuestSuccess] = "guest_success",
        [AttributionEventType.GuestLoginConfirm] = "guestlogin_confirm",
        [AttributionEventType.GuestLoginSuccess] = "guestlogin_success",
        [AttributionEventType.LoginConfirm] = "login_confirm",
        [AttributionEventType.LoginSuccess] = "login_success",
        [AttributionEventType.RegisterConfirm] = "register_confirm",
        [AttributionEventType.Tutorial] = "tutorial",
        [AttributionEventType.Retention10] = "retention_10",
        [AttributionEventType.Purchase] = "purchase",
        [AttributionEventType.ReachMagicAcademy] = "retention_7d",
        [AttributionEventType.ReachArmory] = "retention_3d",
        [AttributionEventType.ReachAW] = "retention_20d",
        [AttributionEventType.ABSplit] = "ab_split",
        [AttributionEventType.SignUpSuccess] = "signup_success",
    };

    /// <summary>Whether the platform has attribution at all.</summary>
    public bool IsConfigured => Tokens.AppToken != "";

    /// <summary>
    /// Loaded once, at first use. If there is no record, an empty one is kept in its place, so
    /// IsConfigured is false and the settings are not asked again by this provider.
    /// </summary>
    private AttributionTokens Tokens => field ??= settings.LoadOptional<AttributionTokens>("AttributionTokens") ?? new();

    /// <summary>Null if the platform has no token for the event.</summary>
    public AttributionToken? GetToken(AttributionEventType type) =>
        Tokens.EventTokens.GetValueOrDefault(type) is { Length: > 0 } token && AnalyticsEventNames.TryGetValue(type, out var name)
            ? new(name, token)
            : null;
}
