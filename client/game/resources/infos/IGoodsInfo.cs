/*
 * Adds a good's raw amount, cap, boost and type to a row.
 */
namespace Tessary.Client.Game.Resources.Infos;

public interface IGoodsInfo : IResourceInfo
{
    int GetAmount();

    int GetAmountCap();

    bool IsBoosted();

    bool HasCap();

    ResourceType GetResourceType();
}
