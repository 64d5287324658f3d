/*
 * Bundles the settings that the facade passes to IConsentService.Initialize.
 */
namespace Tessary.Client.Game.Services.Consent;

public readonly record struct ConsentServiceOptions(string RulesetId, bool DebugMode, bool ConsentMediation);
