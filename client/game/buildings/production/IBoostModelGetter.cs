/*
 * Looks up the boosts for a resource type; the result may be null.
 */
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Production;

public interface IBoostModelGetter
{
    IActiveBoost? GetActiveBoost(ResourceType? resourceType);
}
