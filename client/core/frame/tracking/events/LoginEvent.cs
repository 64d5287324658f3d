/*
 * Reports a player's login with the member name of its LoginType.
 */
namespace Tessary.Client.Core.Frame.Tracking.Events;

public sealed class LoginEvent(LoginType loginType) : CustomEvent("PlayerLogin", ("LoginController", loginType.ToString()));
