using Tessary.Client.Game.Events.Challenges;
using Tessary.Client.Game.Inventory.Spells;

namespace Tessary.Client.Game.Inventory.Window;

public sealed class InventorySpellSlotView : AbstractInventoryItemSlotView
{
    [Wired] private readonly Text spellName = null!, medals = null!;
    [Wired] private readonly Image spellIcon = null!;
    [Wired] private readonly Node medalsContainer = null!;

    [Inject] private readonly ISpellSpriteResolver sprites = null!;
    [Inject] private readonly IChallengeEventDataProvider challenges = null!;

    protected override bool CanBeDisenchanted => Item.Amount > 0;

    protected override Sprite? DisenchantIcon => spellIcon.Sprite;

    protected override void Show(IInventoryItem item)
    {
        var spell = ((ISpellItem)item).Spell;
        spellName.Text = spell.Name;
        spellIcon.Sprite = sprites.GetSpriteForSpell(spell);
        medals.Text = challenges.GetSpellSlot(spell)?.Medals.AsFormattedAmount() ?? "";
    }

    protected override void OnDisenchantModeUpdated(bool isDisenchanting)
    {
        base.OnDisenchantModeUpdated(isDisenchanting);
        medalsContainer.SetActive(!isDisenchanting && medals.Text != "" && challenges.ShouldShowEarningMedals());
    }
}
