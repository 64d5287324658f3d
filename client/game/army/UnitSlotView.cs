/*
 * Draws one squad into a slot and ties the button to it. Clear hides the button, and SetSquad
 * shows it again and overwrites all that it showed, so a slot can be reused.
 */
using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Game.Army;

/// <summary>Shows how many squads of one type of unit the player has. A click opens a window about the unit.</summary>
public sealed class UnitSlotView : Component
{
    [Wired] private readonly Button unitButton = null!;
    [Wired] private readonly Image unitImage = null!;
    [Wired] private readonly Text headline = null!, squadCount = null!, unitCount = null!;

    [Inject] private readonly IUnitSpriteResolver unitSprites = null!;
    [Inject] private readonly ISquadSizeDataProvider squadSizes = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    public void Clear() => unitButton.Node.SetActive(false);

    public void SetSquad(ISquad squad)
    {
        unitButton.Node.SetActive(true);
        unitImage.Sprite = unitSprites.GetSpriteForUnit(squad.UnitConfig);
        headline.Text = squad.UnitConfig.Name;
        // No encounter is passed, so the normal squad size applies: 150 units at 100 per squad
        // show as 1.5, and 200 units as 2.
        squadCount.Text = squadSizes.CalculateNumberOfSquads(squad, null).ToString("0.#");
        unitCount.Text = squad.UnitsNum.AsFormattedAmount();
        // Without this, a reused button would keep the handlers of former squads and open a window
        // for each of them.
        unitButton.RemoveAllListeners();
        unitButton.Clicked += () => openDialog.Execute(DialogConstants.UnitInfoPopup, squad.UnitConfig);
    }
}
