namespace Tessary.Client.Game.Inventory.Crafting;

public interface ICraftingDataProvider
{
    bool IsMagicAcademyResearched();
}
