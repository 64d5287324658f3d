/*
 * Fills the rows from the origins of the current squads when the tab is set up, and again after
 * each signal that units were added or lost.
 */
using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Game.Army;

/// <summary>Lists the player's squads, with one row for each kind of barracks.</summary>
public sealed class ArmyOverviewTabMediator : AbstractContent
{
    [Wired] private readonly RecruitUnitRowView[] rows = [];
    [Wired] private readonly Node noSquads = null!;

    [Inject] private readonly IArmyModelDataProvider army = null!;

    protected override void SetupUI()
    {
        var origins = army.GetOriginIdsFromAvailableUnits();
        noSquads.SetActive(origins.Count == 0);
        // Orc and fairy barracks have fixed rows, and any other origin goes to row 0.
        foreach (var origin in origins)
            rows[origin.Id switch { "M_Orcs_Barracks" => 1, "M_Fairies_Barracks" => 2, _ => 0 }].SetOrigin(origin);
    }

    [Inject]
    private void Listen(ArmySquadAddedSignal unitsAdded, ArmySquadSubtractSignal unitsLost)
    {
        Subscribe(unitsAdded, _ => SetupUI());
        Subscribe(unitsLost, _ =>
        {
            // An origin that has lost its last squad is no longer in the list, so SetupUI would
            // leave its old row in place.
            Array.ForEach(rows, row => row.Clear());
            SetupUI();
        });
    }
}
