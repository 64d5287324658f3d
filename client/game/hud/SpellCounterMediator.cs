using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Inventory.Spells;

namespace Tessary.Client.Game.Hud;

/// <summary>
/// Shows how often the player can still cast the current spell. The counter is removed when the player stops casting.
/// </summary>
public sealed class SpellCounterMediator : AbstractHUDElement
{
    [Wired] private readonly Text amount = null!;
    [Wired] private readonly Image spellIcon = null!;

    [Inject] private readonly ICityActionStateDataProvider actionState = null!;
    [Inject] private readonly ISpellSpriteResolver sprites = null!;

    private ISpellItem? shown;

    public override int ZOrdering => 3500;

    protected override void OnStart() => OnCityModeChanged(CityMode!);

    protected override void OnCityModeChanged(CityActionState cityActionState)
    {
        if (CityMode != CityActionState.SPELL)
        {
            Node.Destroy();
            return;
        }

        // Null once the player has used up the spell, because the inventory then no longer lists the spell.
        var left = actionState.SelectedSpell;
        shown = left ?? shown;
        amount.Text = "x" + (left?.Amount ?? 0).AsFormattedAmount();
        spellIcon.Sprite = shown is null ? null : sprites.GetSpriteForSpell(shown.Spell);
        Show();
    }

    [Inject]
    private void Listen(InventoryUpdatedSignal inventoryUpdated) =>
        Subscribe(inventoryUpdated, () => OnCityModeChanged(CityMode!));
}
