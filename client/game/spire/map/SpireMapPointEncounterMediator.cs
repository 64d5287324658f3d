/*
 * Connects one encounter on the map with its point in the spire data: it shows the point's state,
 * reacts to clicks and sends the character there. After Setup, currentMapPointState holds the
 * state last handled, and OnMapPointChanged compares it with the data to find what to animate.
 * Clicks go by the state in the data instead. Once a chest is collected, the character moves onto
 * the point, and the signal fired on arrival lets the point that is now Available become active.
 */
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Army.Battles;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Hud.FlyingIcons;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.WorldMap.Encounters;

namespace Tessary.Client.Game.Spire.Map;

/// <summary>One encounter on the map. Changes of its state are animated only after all windows have closed.</summary>
public sealed class SpireMapPointEncounterMediator : SceneObjectWithSignalSubscriber
{
    /// <summary>
    /// Shift of the speech bubble per unit of the X position: X = 2 gives 0.16 of the bubble's
    /// width, and X = -3 gives 0.
    /// </summary>
    private const float BubbleLean = 0.08f;

    [Wired] private readonly SpireMapPointEncounterView view = null!;
    [Wired] private readonly Template blimpTemplate = null!;

    [Inject] private readonly ISpireDataProvider spire = null!;
    [Inject] private readonly ISettings settings = null!;
    [Inject] private readonly IAllAssetsProvider assets = null!;
    [Inject] private readonly ISpireSpriteResolver sprites = null!;
    [Inject] private readonly ISpireCameraController cameraController = null!;
    [Inject] private readonly IDialogModelDataProvider dialogs = null!;
    [Inject] private readonly IEncountersModelDataProvider encounters = null!;
    [Inject] private readonly IWeightedRewardModelDataProvider weightedRewards = null!;
    [Inject] private readonly IFellowshipProgressionDataProvider fellowship = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly FlyingBlimpCommand flyBlimp = null!;
    [Inject] private readonly SpireGetEncounterWithCallbackCommand getEncounter = null!;
    [Inject] private readonly SpireOpenChestCommand openChest = null!;
    [Inject] private readonly AskWhetherToGoOnCommand askWhetherToGoOn = null!;
    [Inject] private readonly SpireCharacterFinishedMovingSignal.Trigger characterFinishedMoving = null!;

    private int id;
    private ISpireCharacter character = null!;
    private SpirePointState currentMapPointState;
    private Routine? moveOnto;

    private ISpireMapPoint? Point => spire.GetSpireMapPoint(id);

    public void Setup(int dataId, ISpireCharacter spireCharacter)
    {
        id = dataId;
        character = spireCharacter;
        currentMapPointState = Point?.StatePointState ?? SpirePointState.Unavailable;
        view.ShowInstantly(currentMapPointState);
        var layout = settings.GetSpireEncounterImageData(spire.GetAssetId(), id);
        view.SetMapPointSprite(assets.GetUISprite(layout.ImagePath, SpireConstants.EncounterBundle));
        view.SetOnClick(OnClick);
        // On the right half of the map, moves the speech bubble to the left, so that nothing covers it.
        view.SetBubble(spire.GetSpireMapPointConfig(id)?.BubbleText ?? "", Math.Max(0, layout.Position.X) * BubbleLean);
        Node.Position = layout.Position;
        // Without a chest picture Setup ends here, so steps that every point needs belong above
        // this line.
        if (layout.ChestImagePath == "")
            return;
        view.SetChestSprite(assets.GetUISprite(layout.ChestImagePath, SpireConstants.EncounterBundle));
        view.SetOpenedChestSprite(sprites.GetOpenedChest(layout));
    }

    [Inject]
    private void Initialize(
        SpireDataUpdatedSignal dataUpdated, DialogCloseAnimationCompleteSignal dialogClosed,
        SpireCharacterFinishedMovingSignal characterArrived, SpireGateOpenedSignal gateOpened)
    {
        Subscribe(dataUpdated, OnMapPointChanged);
        Subscribe(dialogClosed, _ =>
        {
            // Another window may still be open. Changes that were held back are animated only
            // after the last one has closed.
            if (!dialogs.HasOpenDialogs)
                OnMapPointChanged();
        });
        Subscribe(gateOpened, ActivateIfAvailable);
        Subscribe(characterArrived, () =>
        {
            ActivateIfAvailable();
            if (Point is { } point && spire.IsFinalEncounter(point))
                openDialog.Execute(DialogConstants.SpireEnd);
        });
    }

    private void OnClick()
    {
        ErrorTracking.Log($"Clicking spire map point with id {id} in state {Point?.StatePointState}");
        // A completed or missing point matches no case, so a click on it is only logged.
        switch (Point?.StatePointState)
        {
            case SpirePointState.Unavailable:
                ShowRewards();
                break;
            case SpirePointState.Available:
                // The order matters: the encounter is requested first, then the character walks
                // next to the point, and only then the window opens.
                getEncounter.Execute(new BaseRequestCallback(() => character.MoveNextTo(id, OpenEncounter)));
                break;
            case SpirePointState.Battle or SpirePointState.Diplomacy:
                askWhetherToGoOn.Execute();
                break;
            case SpirePointState.Rewarding:
                openChest.Execute();
                view.PlayChestOpening();
                // Stops the routine of an earlier click, so that only one moves the character.
                moveOnto?.Stop();
                moveOnto = StartRoutine(MoveOntoWhenCompleted());
                break;
        }
    }

    /// <summary>
    /// Previews the chest of a point that is not yet available. If the point config or the reward
    /// config is missing, an error is recorded and no window opens.
    /// </summary>
    private void ShowRewards()
    {
        if (spire.GetSpireMapPointConfig(id) is not { } config)
        {
            ErrorTracking.RecordException(
                "SpireMapPointConfigNotFound", $"The spire map point config for spire map point {id} was null.");
        }
        else if (weightedRewards.GetRewardConfigByRewardSubType(config.Reward) is not { } reward)
        {
            ErrorTracking.RecordException(
                "EncounterWeightedRewardNotFound", $"The weighted reward for map point config {config.Id} was null.");
        }
        else
        {
            openDialog.Execute(
                DialogConstants.SpireEncounterReward,
                new SpireEncounterRewardsOverviewData(reward.RewardChances, sprites.GetDialogChest(id), ""));
        }
    }

    private void OpenEncounter()
    {
        // By the time the character arrives, this object may be inactive or another encounter may
        // be current; then no window opens.
        if (IsActiveAndEnabled && encounters.SpireEncounter is { } encounter && encounter.Index == id)
            openDialog.Execute(DialogConstants.SpireEncounter, encounter, closeGroup: DialogCloseGroup.SPIRE_ENCOUNTER);
    }

    private IEnumerator MoveOntoWhenCompleted()
    {
        // Waits until all windows are closed and the point is Completed. A missing point never
        // counts as completed, so OnMapPointChanged stops the routine in that case.
        while (dialogs.HasOpenDialogs || Point?.StatePointState != SpirePointState.Completed)
            yield return null;
        character.MoveOntoEncounter(id, characterFinishedMoving.Fire);
    }

    private void OnMapPointChanged()
    {
        if (Point is not { StatePointState: var state })
        {
            moveOnto?.Stop();
            return;
        }

        if (state == currentMapPointState)
            return;
        // currentMapPointState is left as it is here, so the difference remains until the last
        // window closes. If Battle turns into Rewarding behind an open window, the camera moves
        // now, and the solved animation and the orbs follow later.
        if (dialogs.HasOpenDialogs)
        {
            if (state == SpirePointState.Rewarding)
                cameraController.PanToAvailablePoint(SpireConstants.INSTANT_CAMERA_PAN_TIME);
            return;
        }

        if (state == SpirePointState.Rewarding)
        {
            view.PlaySolved();
            if (fellowship.CanContributeToSpireProgress)
                SendOrbs(encounters.SpireEncounter?.Orbs ?? 0);
        }
        else if (state == SpirePointState.Completed)
        {
            view.PlayChestCollected();
        }

        // Other states are stored without an animation. ActivateIfAvailable plays the step to
        // Available, when the character arrives or a gate opens.
        currentMapPointState = state;
    }

    private void SendOrbs(int orbs)
    {
        // One blimp flies for each orb, and only the last carries the total: 3 orbs give two
        // blimps without text and one with +3. Zero orbs give none.
        for (var left = orbs; left > 0; left--)
            flyBlimp.Execute(
                new FlyingBlimpParameter(blimpTemplate, Node.Position) { BlimpText = left == 1 ? $"{orbs:+0;-#}" : null });
    }

    private void ActivateIfAvailable()
    {
        if (Point?.StatePointState != SpirePointState.Available)
            return;
        view.PlayBecomesActive();
        cameraController.PanToAvailablePoint();
    }
}
