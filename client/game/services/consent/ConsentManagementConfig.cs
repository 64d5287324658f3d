/*
 * Reads the ruleset id for the consent service from the settings.
 */
using Tessary.Client.Core.Frame.Settings;

namespace Tessary.Client.Game.Services.Consent;

public sealed class ConsentManagementConfig
{
    [Wired] private readonly string rulesetId = "";

    /// <summary>Reports an error if the id is empty.</summary>
    public string GetRulesetId()
    {
        if (rulesetId == "")
        {
            // Only records the error: the empty id is still returned and the caller carries on
            // with it.
            ErrorTracking.RecordException(
                "ConsentManagementRulesetIdNotFound", "RulesetId was not set in ConsentManagementConfig");
        }

        return rulesetId;
    }
}

public static class ConsentSettings
{
    /// <summary>
    /// The class name is also the settings key, so renaming the class changes what is looked up.
    /// </summary>
    public static ConsentManagementConfig? GetConsentManagementConfig(this ISettings settings) =>
        settings.LoadOptional<ConsentManagementConfig>(nameof(ConsentManagementConfig));
}
