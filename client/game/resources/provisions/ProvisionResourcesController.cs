/*
 * Passes the player's HUD pick on to the provision model.
 */
namespace Tessary.Client.Game.Resources.Provisions;

public sealed class ProvisionResourcesController(IProvisionResourcesModelSetter model) : QuorController
{
    public void OnSelectHUDResource(ResourceType type) => model.SetHUDResource(type);
}
