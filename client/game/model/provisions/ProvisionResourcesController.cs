/*
 * Passes the resource type selected for the HUD straight to the model and keeps no other state.
 */
using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.Model.Provisions;

public sealed class ProvisionResourcesController(IProvisionResourcesModelSetter model) : QuorController
{
    public void OnSelectHUDResource(ResourceType type) => model.SetHUDResource(type);
}
