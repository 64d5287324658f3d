using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Inventory.Crafting;

/// <summary>
/// What the player has disenchanted and the server does not know yet. What it says meanwhile is corrected by that, or the same
/// piece could be spent twice.
/// </summary>
public interface IUnsentDisenchantments
{
    List<InventoryItemVO> Correct(List<InventoryItemVO> items);

    CityResourceVO Correct(CityResourceVO stock);
}
