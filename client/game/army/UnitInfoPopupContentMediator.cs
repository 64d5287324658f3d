/*
 * Fills the window from the unit that was passed to the dialog, with the big version of its
 * picture.
 */
using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Game.Army;

/// <summary>Shows a unit, its class, and the unit classes against which the unit is strong.</summary>
public sealed class UnitInfoPopupContentMediator : AbstractContent<IUnitConfig>
{
    [Wired] private readonly Image unitImage = null!;
    [Wired] private readonly Text description = null!;
    [Wired] private readonly UnitClassView unitClass = null!;
    [Wired] private readonly UnitClassView[] bestAgainst = [];

    [Inject] private readonly IUnitSpriteResolver unitSprites = null!;

    protected override void UpdateUIWithData(IUnitConfig unit)
    {
        SetWindowTitle(unit.Name);
        description.Text = unit.Description;
        unitImage.Sprite = unitSprites.GetBigSpriteForUnit(unit);
        unitClass.SetUnitClass(unit.UnitClass);
        // Zip stops at the shorter side. With three views and two strengths, the third view is not
        // touched, and strengths beyond the last view are left out. An entry with an empty class
        // id is shown as None.
        foreach (var (view, strength) in bestAgainst.Zip(unit.Strengths))
            view.SetUnitClass(UnitClass.UnitClassById(strength.UnitClass) ?? UnitClass.None);
    }
}
