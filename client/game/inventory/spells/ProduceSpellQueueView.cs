/*
 * Supplies the production queue with the icon, finishing cost and initial time of each slot.
 */
using Tessary.Client.Core.Content.Sprites;
using Tessary.Client.Game.Buildings.Production;

namespace Tessary.Client.Game.Inventory.Spells;

public sealed class ProduceSpellQueueView : BaseProductionQueueView
{
    [Inject] private readonly ISpellSpriteResolver spellSprites = null!;
    [Inject] private readonly IBaseSpriteResolver icons = null!;

    /// <summary>
    /// A slot without a spell falls back to the icon of its product's revenue resource. If the
    /// product or its revenue is missing, the icon lookup receives null.
    /// </summary>
    protected override Sprite? GetSpriteForSlot(IProductionQueueSlot slot) => Queues.GetSpellForQueueSlot(slot) is { } spell
        ? spellSprites.GetSpriteForSpell(spell)
        : icons.GetUIIconFromResources(Queues.GetQueueSlotProduct(slot)?.RevenueResource?.Type.GetName());

    protected override int GetInstantFinishCosts(int remainingSeconds) =>
        PremiumCalculator.GetInstantFinishProductionCosts(remainingSeconds);

    protected override int GetInitialProductionTimeForSlot(IProductionQueueSlot slot) =>
        Queues.GetResourceProductionTimeForSlot(slot);
}
