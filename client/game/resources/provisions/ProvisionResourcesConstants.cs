namespace Tessary.Client.Game.Resources.Provisions;

public static class ProvisionResourcesConstants
{
    /// <summary>The demand for a provision is a resource of its own, named like the provision with this prefix.</summary>
    public const string REQUIRED_RESOURCE_TYPE_PREFIX = "required_";
}
