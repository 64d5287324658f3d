/*
 * Shows or hides the button for unlocking the next crystal. Setup and both signals end in Refresh,
 * which compares the crystal given to Setup with the fellowship's present crystal progress. A
 * click only opens the confirmation dialog; nothing is unlocked here.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Social.Rankings;

namespace Tessary.Client.Game.Spire.Progress;

/// <summary>The button for unlocking the fellowship's next crystal with points saved from earlier spires.</summary>
public sealed class SpireSidePanelFSPUnlockCrystalMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly SimpleButtonComponent unlockButton = null!;

    [Inject] private readonly ISpireMultiplayerDataProvider progress = null!;
    [Inject] private readonly IFellowshipProgressionDataProvider fellowship = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    private ISpireCrystalConfig? crystal;

    public void Setup(ISpireCrystalConfig spireCrystalConfig)
    {
        crystal = spireCrystalConfig;
        Refresh();
    }

    protected override void OnWake() =>
        unlockButton.AddOnClickListener(() => openDialog.Execute(DialogConstants.SpireArchiveConfirm));

    /// <summary>
    /// Both signals can change the outcome of Refresh, so without these subscriptions the button
    /// would keep a stale state until the next Setup.
    /// </summary>
    [Inject]
    private void Initialize(SpireRankingUpdatedSignal rankingUpdated, OwnGuildChangedSignal guildChanged)
    {
        Subscribe(rankingUpdated, Refresh);
        Subscribe(guildChanged, Refresh);
    }

    /// <summary>
    /// A signal can arrive before Setup, and then the null check hides the button. With progress at
    /// 3, only the crystal with index 3 shows it.
    /// </summary>
    private void Refresh() => unlockButton.Node.SetActive(
        crystal is not null && fellowship.ShouldDisplayFellowshipProgressSpireUI
        && progress.GetCrystalProgressForFellowship() == crystal.Index);
}
