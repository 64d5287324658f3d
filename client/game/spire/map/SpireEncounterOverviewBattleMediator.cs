/*
 * Fills the battle part of the encounter window with the fight button, the wave count and one view
 * per enemy wave. Setup must come first, because it stores the encounter that SetupEnemyArmy and
 * Fight read. The two other public methods can then refresh their part alone.
 */
using System.Globalization;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Army;
using Tessary.Client.Game.WorldMap.Encounters;

namespace Tessary.Client.Game.Spire.Map;

public sealed class SpireEncounterOverviewBattleMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly ButtonComponent fightButton = null!;
    [Wired] private readonly Text waveCountText = null!;
    [Wired] private readonly Template waveTemplate = null!;
    [Wired] private readonly Node waveContainer = null!;
    [Wired] private readonly Node[] waveBattleNodes = [];

    [Inject] private readonly IArmyModelGetters army = null!;
    [Inject] private readonly CloseDialogTypeCommand closeDialogType = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    private ISpireEncounter encounter = null!;

    public void Setup(ISpireEncounter spireEncounter)
    {
        encounter = spireEncounter;
        SetupButtons();
        SetupEnemyArmy();
    }

    public void SetupButtons()
    {
        fightButton.OverwriteOnClickListener(Fight);
        // Without available units the button is set inactive.
        fightButton.SetButtonActive(army.HasAvailableUnits());
    }

    public void SetupEnemyArmy()
    {
        waveCountText.Text = encounter.Waves.Length.ToString(CultureInfo.CurrentCulture);
        // Removes the views of an earlier call, or waves would pile up. The copy is needed because
        // destroying children changes the collection.
        foreach (var old in waveContainer.Children.ToList())
            old.DestroyNow();
        foreach (var (index, wave) in encounter.Waves.Index())
        {
            var view = Container.Instantiate<EncounterWaveMediator>(waveTemplate, waveContainer);
            view.UpdateEnemyArmy(wave);
            // The index starts at 0 and the shown number at 1.
            view.SetWaveNumber(index + 1);
            view.SetWaveUIActive(encounter.IsWaveBattle);
        }

        Array.ForEach(waveBattleNodes, node => node.SetActive(encounter.IsWaveBattle));
    }

    private void Fight()
    {
        // Opens the next window before closing this one; the other order could leave a moment
        // without an open dialog.
        openDialog.Execute(DialogConstants.ArmyDeploymentWindow, encounter);
        closeDialogType.Execute(DialogConstants.SpireEncounter);
    }
}
