namespace Tessary.Client.Game.Resources.Provisions;

public static class ProvisionResourcesConstants
{
    /// <summary>The city's demand for a provision is a resource whose name is this prefix plus the provision's name.</summary>
    public const string REQUIRED_RESOURCE_TYPE_PREFIX = "required_";
}
