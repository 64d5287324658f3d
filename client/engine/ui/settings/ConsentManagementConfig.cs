namespace Tessary.Client.Engine.Ui.Settings;

public sealed class ConsentManagementConfig
{
    [Wired] private readonly string rulesetId = "";

    /// <summary>An empty one is reported, and returned all the same.</summary>
    public string GetRulesetId()
    {
        if (rulesetId == "")
        {
            ErrorTracking.RecordException(
                "ConsentManagementRulesetIdNotFound", "RulesetId was not set in ConsentManagementConfig");
        }

        return rulesetId;
    }
}
