/*
 * Options of a sign-in with one provider, immutable and compared by value.
 */
namespace Tessary.Client.Core.Libraries.SingleSignOn;

public readonly record struct SingleSignOnConfig(
    SingleSignOnProvider Provider, bool Force, bool RequestSignature, bool RequestEmail);
