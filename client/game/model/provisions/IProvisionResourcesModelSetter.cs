/*
 * Writes the provision resource types and, separately, the one for the HUD, which
 * ProvisionResourcesController sets.
 */
using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.Model.Provisions;

public interface IProvisionResourcesModelSetter
{
    void SetProvisionResources(IEnumerable<ResourceType> types);

    void SetHUDResource(ResourceType type);
}
