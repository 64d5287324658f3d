/*
 * Fills one row from the army model: the building's name and icon, then one slot per squad, chosen
 * by the order index of the squad's unit class. SetOrigin does not empty slots, so a reused row
 * needs Clear first, or units of the former building stay visible.
 */
namespace Tessary.Client.Game.Army;

/// <summary>Shows a building and the player's units that are trained there.</summary>
public sealed class RecruitUnitRowView : Component
{
    [Wired] private readonly UnitSlotView[] slotViews = [];
    [Wired] private readonly Text originName = null!;
    [Wired] private readonly Image originIcon = null!;

    [Inject] private readonly IArmyModelGetters army = null!;
    [Inject] private readonly IUnitSpriteResolver unitSprites = null!;

    /// <summary>Hides the row and all its units.</summary>
    public void Clear()
    {
        Node.SetActive(false);
        Array.ForEach(slotViews, slot => slot.Clear());
    }

    public void SetOrigin(IUnitOrigin origin)
    {
        Node.SetActive(true);
        originName.Text = origin.Name;
        originIcon.Sprite = unitSprites.GetSmallSpriteForMilitaryEntity(origin.Id);
        // A mage has index 2 and goes to the third slot. A squad whose index has no slot is
        // skipped.
        foreach (var squad in army.GetSquadsByOrigin(origin.Id))
            slotViews.ElementAtOrDefault(squad.UnitConfig.UnitClass.OrderIndex)?.SetSquad(squad);
    }
}
