using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Inventory.Spells;

namespace Tessary.Client.Game.Hud;

/// <summary>
/// Shows how many are left of the spell that is being cast. It is removed when the city leaves the casting mode.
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

        // Null once the last piece of the spell is used up and the inventory no longer lists it.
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
