/*
 * Names the providers and a request's options; messages carry a provider's number, so the members'
 * order matters.
 */
namespace Tessary.Client.Core.Phones.SingleSignOn;

public enum SingleSignOnProvider
{
    None,
    GameCenter,
    GooglePlayGames,
    Google,
    Apple,
}

public readonly record struct SingleSignOnConfig(
    SingleSignOnProvider Provider, bool Force, bool RequestSignature, bool RequestEmail);
