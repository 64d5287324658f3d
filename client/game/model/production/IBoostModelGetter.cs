/*
 * Looks up the active boost for a resource type; argument and result may both be null.
 */
using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.Model.Production;

public interface IBoostModelGetter
{
    IActiveBoost? GetActiveBoost(ResourceType? resourceType);
}
