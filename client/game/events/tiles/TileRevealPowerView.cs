/*
 * Shows how far the reveal power is charged and lets the player use it when the charges reach the
 * cap. UpdateView derives the whole look of the button from the current charges and cap, so it can
 * be called at any time. A click disables the button and sends the command; a later resource
 * update or ChestNotOpenedSignal refreshes it. A separate view plays the light effect when the
 * signal for a used power arrives.
 */
using Tessary.Client.Engine.Ui;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Events.Tiles;

/// <summary>The button for a power that shows where rewards are hidden. Clearing empty cells charges the power.</summary>
public sealed class TileRevealPowerView : SceneObjectWithSignalSubscriber
{
    private static readonly AnimatorKey Activate = "Activate", Use = "Use", Gain = "Gain";

    [Wired] private readonly Button revealButton = null!;
    [Wired] private readonly Text revealButtonText = null!;
    [Wired] private readonly Image revealButtonImage = null!;
    [Wired] private readonly Animator iconAnimator = null!;
    [Wired] private readonly DesaturateShaderGroup desaturateShaderGroup = null!;
    [Wired] private readonly BaseTooltipWithParam tooltip = null!;

    /// <summary>
    /// The delay in seconds before the button shows that the power was charged. Meanwhile, an icon flies from the board to the
    /// button.
    /// </summary>
    [Wired] private readonly float animationDelay = 2;

    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly ICurrencyEventDataProvider currencyEvent = null!;
    [Inject] private readonly TileEventHelpTooltips help = null!;
    [Inject] private readonly UseTileEventRevealPowerCommand usePower = null!;

    private int Charges => resources.GetResourceByType(ResourceType.TILE_EVENT_REVEAL_CHARGE);

    protected override void OnStart()
    {
        // Clears earlier handlers, so that one click can't send the command twice.
        revealButton.RemoveAllListeners();
        revealButton.Clicked += OnRevealButtonClicked;
        if (help.Explain(ResourceType.TILE_EVENT_REVEAL_CHARGE) is { } parameter)
            tooltip.SetParam(parameter);
        if (currencyEvent.IsEventActive())
            UpdateView();
    }

    [Inject]
    private void Listen(ResourcesUpdateSignal updated, ChestNotOpenedSignal notOpened)
    {
        Subscribe(updated, OnResourcesUpdated);
        // Makes the button usable again after a click disabled it, provided that the charges still
        // reach the cap.
        Subscribe(notOpened, _ => UpdateView());
    }

    private void OnResourcesUpdated(List<ResourceType> types)
    {
        if (!types.Contains(ResourceType.TILE_EVENT_REVEAL_CHARGE))
            return;
        // An empty power is shown at once. A count of 1 or more goes through the delayed gain
        // animation.
        if (Charges < 1)
            UpdateView();
        else
            StartRoutine(GainCharge());
    }

    private IEnumerator GainCharge()
    {
        yield return new WaitForSeconds(animationDelay);
        iconAnimator.SetTrigger(Gain);
        // Reads the charges after the delay, so it shows the latest count even if more updates
        // arrived meanwhile.
        UpdateView();
    }

    private void UpdateView()
    {
        // Without a cap there is no way to tell whether the power is ready, so the button is
        // locked and the error recorded.
        if (resources.GetCapForResource(ResourceType.TILE_EVENT_REVEAL_CHARGE) is not { Value: var cap })
        {
            ErrorTracking.RecordException(
                "RevealPowerCapMissing", $"Unable to retrieve resource cap for resource {ResourceType.TILE_EVENT_REVEAL_CHARGE}");
            revealButton.Interactable = false;
            return;
        }

        // With a cap of 5, 4 charges show "4/5" on a grey, locked button, and 5 charges show "Use"
        // on an active one.
        var isCharging = Charges < cap;
        revealButton.Interactable = !isCharging;
        revealButtonImage.Node.SetActive(isCharging);
        desaturateShaderGroup.Desaturate(isCharging);
        revealButtonText.Text = isCharging ? $"{Charges}/{cap}" : this._("Use");
        if (isCharging)
            return;
        // A trigger stays set until a transition consumes it. GainCharge may just have set Gain,
        // which could otherwise still play after Activate.
        iconAnimator.ResetTrigger(Gain);
        iconAnimator.SetTrigger(Activate);
    }

    private void OnRevealButtonClicked()
    {
        // Locks the button before the command runs, so a quick second click can't send it again.
        revealButton.Interactable = false;
        iconAnimator.SetTrigger(Use);
        usePower.Execute();
    }
}

/// <summary>Plays an animation of light rays when the player uses the reveal power.</summary>
public sealed class TileEventRevealPowerEffectsView : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Animator effectsAnimator = null!;

    [Inject]
    private void Listen(TileEventRevealPowerUsedSignal used) => Subscribe(used, () => effectsAnimator.SetTrigger("ShowGodRays"));
}
