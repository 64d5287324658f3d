/*
 * Takes the loaded provision types and the player's HUD pick.
 */
namespace Tessary.Client.Game.Resources.Provisions;

public interface IProvisionResourcesModelSetter
{
    void SetProvisionResources(IEnumerable<ResourceType> types);

    void SetHUDResource(ResourceType type);
}
