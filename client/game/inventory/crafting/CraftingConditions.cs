using Tessary.Client.Game.City.Behaviors;
using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Game.Inventory.Crafting;

/// <summary>Decides when the player can craft in the academy.</summary>
public sealed class CraftingConditions : BuildingConditions
{
    protected override void AddConditions() =>
        BuiltWith("MagicAcademy/can-craft", FeatureId.CRAFTING);
}
