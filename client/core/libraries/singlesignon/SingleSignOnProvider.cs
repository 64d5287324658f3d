/*
 * Sign-in providers; None is 0, so a default SingleSignOnConfig names no provider.
 */
namespace Tessary.Client.Core.Libraries.SingleSignOn;

public enum SingleSignOnProvider
{
    None,
    GameCenter,
    GooglePlayGames,
    Google,
    Apple,
}
