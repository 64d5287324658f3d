using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.Inventory.Spells;
using Tessary.Client.Game.Research.Knowledge;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Inventory.Window;

/// <summary>Shows the details of a spell. A button casts the spell, or lets the player choose a building for it.</summary>
public sealed class InventorySpellItemInfoMediator : InventoryItemInfoMediator<ISpellItem>
{
    [Wired] private readonly Image spellIcon = null!, effectIcon = null!;
    [Wired] private readonly Text castInfo = null!, effectValue = null!, effectDuration = null!;
    [Wired] private readonly Node effectContainer = null!;

    [Inject] private readonly ISpellSpriteResolver sprites = null!;
    [Inject] private readonly IEffectsModelDataProvider effects = null!;
    [Inject] private readonly IKnowledgePointDataProvider knowledge = null!;
    [Inject] private readonly ICityActionStateModelSetter selection = null!;
    [Inject] private readonly CastSpellCommand castSpell = null!;
    [Inject] private readonly ChangeToCastSpellModeSignal.Trigger changeToCastSpellMode = null!;

    protected override ISpellItem? GetItemById(int id) => Inventory.GetSpellItem(id);

    protected override void UpdateView(ISpellItem item)
    {
        var spell = item.Spell;
        ItemName.Text = spell.Name;
        Description.Text = spell.EffectDescription;
        castInfo.Text = spell.TargetDescription;
        spellIcon.Sprite = sprites.GetSpriteForSpell(spell);
        UpdateAmount(item);
        var hasDetails = effects.HasEffectDetails(spell);
        effectContainer.SetActive(hasDetails);
        if (!hasDetails)
            return;
        effectValue.Text = effects.GetFormattedEffectValue(spell);
        effectDuration.Text = effects.GetFormattedEffectDuration(spell);
        effectIcon.Sprite = sprites.GetEffectSpriteForSpell(spell);
        effectIcon.Enabled = effectIcon.Sprite is not null;
    }

    protected override void ShowMissingItem()
    {
        ErrorTracking.RecordException("SpellItemIsNull", "The passed item is null.");
        base.ShowMissingItem();
    }

    protected override void OnUseButtonClick()
    {
        UseButton.SetButtonActive(false);
        if (GetCurrentItem() is not { } item)
        {
            TrackClickedSpellIsNull();
        }
        else if (item.Spell.SpellResourceType == ResourceType.SPELL_KNOWLEDGE_BOOST)
        {
            castSpell.Execute(item.Spell);
        }
        else
        {
            selection.SelectedSpell = item;
            changeToCastSpellMode.Fire(item);
        }
    }

    [Inject]
    private void Listen(InventoryUpdatedSignal updated) => Subscribe(updated, () =>
    {
        if (GetCurrentItem() is { } item)
            UpdateAmount(item);
    });

    private void UpdateAmount(ISpellItem item)
    {
        Amount.Text = $"{item.Amount}x";
        UseButton.SetButtonActive(
            item.Amount > 0
            && (item.Spell.SpellResourceType != ResourceType.SPELL_KNOWLEDGE_BOOST
                || !knowledge.IsKnowledgePointsBoostSpellActive));
    }
}
