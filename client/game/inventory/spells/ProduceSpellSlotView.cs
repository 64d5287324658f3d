/*
 * Shows one product and decides whether it can be produced. SetProduct looks for a spell whose id
 * equals the name of the product's revenue type and stores it. The other members read that field,
 * where null means that the product isn't a spell.
 */
using Tessary.Client.Core.Content.Sprites;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Inventory.Spells;

/// <summary>A product of the academy: a spell, or a catalyst for crafting. Spells must be researched first.</summary>
public sealed class ProduceSpellSlotView : BaseProductionSlotView
{
    [Wired] private readonly Button infoButton = null!;

    [Inject] private readonly ISpellsModelDataProvider spells = null!;
    [Inject] private readonly ISpellSpriteResolver spellSprites = null!;
    [Inject] private readonly IBaseSpriteResolver icons = null!;
    [Inject] private readonly IInventoryDataProvider inventory = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    private ISpell? spell;

    /// <summary>
    /// Products that aren't spells skip the check and count as possible.
    /// </summary>
    public override bool IsProductionPossible => spell is null || Queues.IsSpellProductionPossible(spell);

    public override bool HasEnoughResources => Resources.HasEnoughResourcesFor(Product.GetResourceCosts());

    public override int ProducibleAmount => 1;

    public override void SetProduct(IEntityProduct product)
    {
        var kind = product.RevenueResource?.Type;
        // Must be set before SetProductConfig is called, because IsProductionPossible reads this
        // field; otherwise the slot would be judged by the previous product's spell.
        spell = spells.GetSpellById(kind?.GetName());
        var sprite = spell is null ? icons.GetUIIconFromResources(kind?.GetName()) : spellSprites.GetSpriteForSpell(spell);
        SetProductConfig(product, spell?.Name ?? product.Name, sprite, IsProductionPossible);
        // The catalyst gets no info button, even if a spell is found under its name.
        infoButton.Node.SetActive(spell is not null && kind != ResourceType.COMBINING_CATALYST_CURRENCY);
    }

    protected override QueueProductionSlotTooltipParameter GetTooltipParam(ICityEntity producer) =>
        TooltipParameters.CreateQueueProductionSlotTooltipParameter(producer, Product);

    [Callable]
    private void OpenProductInfoDialog()
    {
        // The dialog needs an inventory item, so the button does nothing if the inventory returns
        // none for this spell.
        if (spell is not null && inventory.GetSpellItemBySpellId(spell) is { } item)
            openDialog.Execute(DialogConstants.SpellInfoPopup, [item]);
    }
}
