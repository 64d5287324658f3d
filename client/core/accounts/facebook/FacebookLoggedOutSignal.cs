/*
 * A signal without data: subscribers learn only that it was fired.
 */
namespace Tessary.Client.Core.Accounts.Facebook;

public sealed class FacebookLoggedOutSignal : Signal<FacebookLoggedOutSignal>;
