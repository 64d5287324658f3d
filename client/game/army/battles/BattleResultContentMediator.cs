/*
 * Plays the outcome of a battle and leads the player through battles with several waves.
 * PlayResultIfDue starts the animation once the waiting has ended, a new result is stored and the
 * animator is ready. The Callable methods then fill the slots and later allow input. From there,
 * the player closes the window, heals squads or continues, and continuing requests the next wave,
 * whose result goes through the same steps.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Popups;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Hud.Sounds;
using Tessary.Client.Game.Shop.Premium;
using Tessary.Client.Game.Spire;
using Tessary.Client.Game.WorldMap.Encounters;

namespace Tessary.Client.Game.Army.Battles;

/// <summary>Shows the result of a battle as an animation. The window opens before the server has sent the result.</summary>
public sealed class BattleResultContentMediator : AbstractContent<IEncounterSetter>
{
    // Named states of the window's animator.
    private static readonly AnimatorKey[]
        ReadyToPlay = ["NextWave", "TransitionToNextWave", "ShowNextWave"],
        ReadyForInput = ["WaveDefeat", "LastWaveSuccess", "ShowNextWave"];

    [Wired] private readonly Animator animator = null!;
    [Wired] private readonly BattleResultSlotsPanel playerUnitSlotsPanel = null!, currentWaveSlotsPanel = null!;
    [Wired] private readonly BattleResultSlotsPanel nextWaveSlotsPanel = null!;
    [Wired] private readonly Node waveContainer = null!;
    [Wired] private readonly Text victoryText = null!, waveText = null!;
    [Wired] private readonly ButtonComponent okButton = null!;
    [Wired] private readonly Button closeButton = null!, skipAnimationButton = null!;
    [Wired] private readonly BlockingSpinner blocker = null!;

    [Inject] private readonly IBattleResultModelDataProvider battleResults = null!;
    [Inject] private readonly IBattleDataFactory factory = null!;
    [Inject] private readonly IPremiumHandler premiumHandler = null!;
    [Inject] private readonly ReviveUnitCommand reviveUnit = null!;
    [Inject] private readonly InstantSpireNextWaveBattleCommand fightNextWave = null!;
    [Inject] private readonly RetreatBattleCommand retreat = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly IDialogModelDataProvider dialogs = null!;
    [Inject] private readonly PlayButtonSoundCommand playSound = null!;

    private IEncounterSetter? encounter;
    /// <summary>
    /// The result last handed to the animator, which keeps OnUpdate from starting it again. The
    /// comparison is by reference, because both sides are typed as an interface, so the next wave's
    /// result counts as new even if its values are equal.
    /// </summary>
    private ISpireBattleResult? playedResult;

    private bool IsReadyForInput => Array.Exists(ReadyForInput, animator.IsIn);

    private ISpireBattleResult? Result => battleResults.GetBattleResult();

    /// <summary>
    /// A missing result also counts as over, so closing needs no confirmation then. Code that has
    /// found this false can rely on Result not being null.
    /// </summary>
    private bool IsOver => Result is not { IsOver: false };

    protected override void SetupUI()
    {
        okButton.OverwriteOnClickListener(OnOk);
        closeButton.Clicked += OnClose;
        skipAnimationButton.Clicked += OnSkip;
        skipAnimationButton.Node.SetActive(false);
        // Input stays locked until OnTransitionToResult allows it.
        SetInputAllowed(false);
    }

    protected override void UpdateUIWithData(IEncounterSetter data)
    {
        encounter = data;
        // The answer may have arrived before the window got its data, in which case no further
        // signal would report it.
        FollowEncounter();
    }

    /// <summary>
    /// Checks on each update, because the animator may reach a ready state only after the result
    /// was stored, and no signal reports that here.
    /// </summary>
    protected override void OnUpdate() => PlayResultIfDue();

    [Inject]
    private void Initialize(
        HealUnitPremiumButtonClickedSignal healClicked, UnitHealedSignal unitHealed, UnitNotHealedSignal unitNotHealed,
        UnitReviveDataReceivedSignal reviveDataReceived, SpireBattleResumedSignal battleResumed,
        CloseButtonPressedOnCurrentDialogSignal backPressed, EncounterWaitingForResponseChangedSignal waitingChanged)
    {
        Subscribe(healClicked, Heal);
        Subscribe(unitHealed, unitId =>
        {
            blocker.Hide();
            playerUnitSlotsPanel.SetUnitFullyHealed(unitId);
        });
        // Only removes the spinner; the squad keeps its losses on screen.
        Subscribe(unitNotHealed, _ => blocker.Hide());
        Subscribe(reviveDataReceived, playerUnitSlotsPanel.SetUnitRevived);
        Subscribe(battleResumed, () => animator.SetTrigger("ResumeBattle"));
        Subscribe(backPressed, OnBack);
        Subscribe(waitingChanged, FollowEncounter);
    }

    /// <summary>
    /// Reacts once the encounter no longer waits. A missing result then means that the request
    /// brought none, for example because it was refused, so there is nothing to show.
    /// </summary>
    private void FollowEncounter()
    {
        if (encounter is not { IsWaitingForResponse: false })
            return;
        if (Result is null)
            Close();
        else
            PlayResultIfDue();
    }

    private void PlayResultIfDue()
    {
        if (encounter is not { IsWaitingForResponse: false } || Result is not { } result || result == playedResult
            || !Array.Exists(ReadyToPlay, animator.IsIn))
            return;
        playedResult = result;
        waveContainer.SetActive(!result.IsLastWave);
        // The values are set before the trigger, so that the transition it starts sees those of
        // this result.
        animator.SetBool("IsLastWave", result.IsLastWave);
        animator.SetBool("Success", result.BattleResult.IsWinner);
        animator.SetTrigger("MatchResult");
    }

    [Callable]
    private void OnResultContentReady()
    {
        if (Result is not { } result)
            return;
        skipAnimationButton.Node.SetActive(true);
        playerUnitSlotsPanel.SetUnitData(result.BattleResult.PlayerUnitsSquads);
        currentWaveSlotsPanel.SetUnitData(result.BattleResult.EnemyUnitSquads);
        // CompletedWave counts from 1 and the list from 0, so the completed number is the index of
        // the next wave: after wave 2, index 2 is the third wave.
        if (encounter!.Waves.ElementAtOrDefault(result.CompletedWave) is { } nextWave && !result.IsLastWave)
            nextWaveSlotsPanel.SetUnitData(factory.CreateBattleResultSlotData(nextWave));
        // Both panels report to the same method, which goes on only when both are done, so either
        // may finish first.
        playerUnitSlotsPanel.PlayUnitSlotAnimations(OnSlotAnimationsFinished);
        currentWaveSlotsPanel.PlayUnitSlotAnimations(OnSlotAnimationsFinished);
    }

    [Callable]
    private void OnTransitionToResult()
    {
        if (Result is not { } result)
            return;
        SetInputAllowed(true);
        playSound.Execute(result.BattleResult.IsWinner ? ButtonClickType.VICTORY : ButtonClickType.DEFEAT);
        victoryText.Text = result.BattleResult.IsWinner ? this._("Victory!") : this._("Defeat!");
        okButton.SetText(
            !IsOver ? this._("Fight")
            : encounter!.Type == EncounterType.SPIRE ? this._("SPIRE|Back to Spire") : this._("Back to Province"));
        // Has to come before the call to OnSlotAnimationsFinished below, which may replace the
        // wave number and the title with those for the next wave.
        ShowWave(result.CompletedWave);

        // The slots' animations may have ended already, because the player can skip them.
        OnSlotAnimationsFinished();
    }

    private void OnSlotAnimationsFinished()
    {
        if (!playerUnitSlotsPanel.IsAnimationDone || !currentWaveSlotsPanel.IsAnimationDone)
            return;
        skipAnimationButton.Node.SetActive(false);
        if (IsOver)
            return;
        if (animator.IsIn("WaveSuccess"))
            animator.SetTrigger("SkipAnimation");
        else
            Log.Warning("Animator is in wrong state to skip the wave success animation.");
        // After wave 2 of 5 this shows wave 3 of 5. The check of IsOver above keeps the number
        // from exceeding the total.
        ShowWave(Result!.CompletedWave + 1);
        victoryText.Text = this._("SPIRE|Continue the fight!");
    }

    /// <summary>
    /// Needs a stored result. The text is hidden for battles with a single wave, such as those in
    /// provinces.
    /// </summary>
    private void ShowWave(int wave)
    {
        waveText.Text = this._("SPIRE|Wave %d / %d", wave, Result!.TotalWaves);
        waveText.Node.SetActive(Result.TotalWaves > 1);
    }

    private void OnSkip()
    {
        // Until both panels have their squads there is nothing to skip, and the button stays as it
        // is.
        if (!playerUnitSlotsPanel.AreUnitsSet() || !currentWaveSlotsPanel.AreUnitsSet())
            return;
        skipAnimationButton.Node.SetActive(false);
        playerUnitSlotsPanel.SkipAnimation();
        currentWaveSlotsPanel.SkipAnimation();
    }

    private void OnOk()
    {
        if (Result is not { } result || !IsReadyForInput)
            return;
        // Locks input before anything else, so a second click cannot request another wave. The
        // next result unlocks it in OnTransitionToResult.
        SetInputAllowed(false);
        if (IsOver)
        {
            Close();
            return;
        }

        // Ends the animations of the squads, because the next wave is shown in the same places.
        OnSkip();
        animator.SetTrigger("PlayerContinues");
        fightNextWave.Execute(encounter!, result.BattleId);
    }

    private void OnClose()
    {
        if (IsOver)
        {
            Close();
            return;
        }

        // Read before the popup opens, so that the confirmation does not depend on the stored
        // result, which may be replaced or cleared by then.
        var battleId = Result!.BattleId;
        openDialog.Execute(
            DialogConstants.ConfirmationPopup,
            ConfirmationPopupParam.Create(
                    this._("SPIRE|Warning!"), this._("SPIRE|Retreating will reset already defeated waves and enemies."))
                .SetOnConfirm(this._("Retreat"), () =>
                {
                    retreat.Execute(battleId);
                    Close();
                })
                .SetOnCancel(this._("Continue"), null));
    }

    /// <summary>
    /// Treats the back button according to the state of the window. An open confirmation popup
    /// takes precedence; during the animation it skips, while the close button is locked it acts
    /// like OK, and otherwise it closes the window.
    /// </summary>
    private void OnBack()
    {
        if (dialogs.CurrentOpenedDialog?.Dialog == DialogConstants.ConfirmationPopup)
            return;
        if (!IsReadyForInput)
            OnSkip();
        else if (!closeButton.Interactable)
            OnOk();
        else
            OnClose();
    }

    private void Heal(BattleResultSlotData squad) => premiumHandler.Spend(squad.HealingCost, () =>
    {
        // Checked inside the callback, because the result may be gone by the time the payment goes
        // through. The spinner shown next disappears with either of the two healing signals.
        if (Result is not { } result)
            return;
        blocker.Show();
        reviveUnit.Execute(result.BattleId, result.CompletedWave, squad.UnitId);
    });

    private void SetInputAllowed(bool isAllowed)
    {
        okButton.SetButtonActive(isAllowed);
        closeButton.Interactable = isAllowed;
    }
}
