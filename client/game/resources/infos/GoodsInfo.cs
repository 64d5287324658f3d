/*
 * Describes one good as a row whose text is the formatted amount, while the raw numbers stay
 * available through getters.
 */
namespace Tessary.Client.Game.Resources.Infos;

public interface IGoodsInfo : IResourceInfo
{
    int GetAmount();

    /// <summary>
    /// Meaningful only if HasCap is true; GoodsInfoDataProvider passes 0 for a good without a cap.
    /// </summary>
    int GetAmountCap();

    bool IsBoosted();

    bool HasCap();

    ResourceType GetResourceType();
}

public sealed class GoodsInfo(
    ResourceType type, string name, Sprite? icon, int amount, int amountCap, bool isBoosted, bool hasCap)
    : ResourceInfo(icon, name, amount.AsFormattedAmount(), Color.White), IGoodsInfo
{
    public int GetAmount() => amount;

    public int GetAmountCap() => amountCap;

    public bool IsBoosted() => isBoosted;

    public bool HasCap() => hasCap;

    public ResourceType GetResourceType() => type;
}
