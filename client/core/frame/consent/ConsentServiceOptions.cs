/*
 * Settings passed to the consent service when it is initialized, as an immutable value.
 */
namespace Tessary.Client.Core.Frame.Consent;

public readonly record struct ConsentServiceOptions(string RulesetId, bool DebugMode, bool ConsentMediation);
