/*
 * Lists the marketing events. AttributionLogTokensProvider sends back a token only for a member
 * that has both a token in the settings and an analytics name in its table, so a new member needs
 * both.
 */
namespace Tessary.Client.Core.Frame.ServerLog;

public enum AttributionEventType
{
    AppleLoginConfirm,
    AppleLoginSuccess,
    AppleRegisterConfirm,
    AppleRegisterSuccess,
    FBLoginConfirm,
    FBLoginSuccess,
    FBRegisterConfirm,
    FBRegisterSuccess,
    GuestConfirm,
    GuestSuccess,
    GuestLoginConfirm,
    GuestLoginSuccess,
    LoginConfirm,
    LoginSuccess,
    RegisterConfirm,
    Tutorial,
    Retention10,
    Purchase,
    /// <summary>
    /// The analytics names of this member and the next two are retention_7d, retention_3d and
    /// retention_20d, not names like their own.
    /// </summary>
    ReachMagicAcademy,
    ReachArmory,
    ReachAW,
    ABSplit,
    SignUpSuccess,
}
