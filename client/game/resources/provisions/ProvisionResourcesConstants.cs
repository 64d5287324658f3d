namespace Tessary.Client.Game.Resources.Provisions;

public static class ProvisionResourcesConstants
{
    /// <summary>Before a kind's name, names the kind that counts the demand for it.</summary>
    public const string REQUIRED_RESOURCE_TYPE_PREFIX = "required_";
}
