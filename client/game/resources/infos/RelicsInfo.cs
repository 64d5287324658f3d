/*
 * Holds a relic's values as they were passed in; the row has no text, so views must read the
 * numbers through the getters.
 */
namespace Tessary.Client.Game.Resources.Infos;

public sealed class RelicsInfo(string name, Sprite? icon, int amount, ResourceCategory boostType, int collected, int needed)
    : ResourceInfo(icon, name, null, Color.White), IRelicsInfo
{
    public ResourceCategory GetBoostType() => boostType;

    public int GetAmount() => amount;

    public int GetCollectedForNextBoostAmount() => collected;

    public int GetNeededForNextBoostAmount() => needed;
}
