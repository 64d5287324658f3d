/*
 * Fired by FacebookController.FacebookLogout just before it resets the saved sign-in.
 */
namespace Tessary.Client.Core.Phones.Facebook;

public sealed class FacebookLoggedOutSignal : Signal<FacebookLoggedOutSignal>;
