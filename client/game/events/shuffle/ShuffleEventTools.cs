/*
 * Runs the buttons beside the shuffle board: the charged powers and the purchase of a new board.
 * ShuffleEventToolSectionMediator listens for closed windows and board changes and calls
 * UpdateMediator on its buttons, which redraws the subclass's contents and then the tooltip. A
 * click disables the button before a chest command runs, and a later update decides whether it can
 * be clicked again. ShuffleEventPowerShade follows the board's update signal on its own and only
 * switches a shade.
 */
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Engine.Ui.Tooltips.Info;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Events.Theater;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Events.Shuffle;

/// <summary>A button beside the board that opens a chest.</summary>
public abstract class ShuffleEventButtonMediatorBase : SceneObjectWithSignalSubscriber
{
    /// <summary>
    /// The wired chestId is only the last part of the real id. ChestId puts the active event's
    /// subtype in front, so "abc" and "reveal" give "abc_reveal".
    /// </summary>
    [Wired] private readonly string tooltipResourceId = "", chestId = "";
    [Wired] private readonly BaseTooltipWithParam tooltip = null!;

    [Inject] private readonly IResourceConfigurationModel resourceConfigurations = null!;
    [Inject] private readonly ICurrencyEventDataProvider currencyEvent = null!;

    [field: Inject]
    protected IChestsDataProvider Chests { get; private set; } = null!;

    [field: Inject]
    protected IShuffleEventDataProvider Board { get; private set; } = null!;

    /// <summary>The id of the button's chest. Each type of event has its own chests, with ids of their own.</summary>
    protected string ChestId => $"{currencyEvent.GetActiveEvent()?.SubType}_{chestId}";

    /// <summary>
    /// Without an active event, both the contents and the tooltip keep their last state.
    /// </summary>
    public void UpdateMediator(bool shouldAnimate)
    {
        if (!currencyEvent.IsEventActive())
            return;
        UpdateContents(shouldAnimate);
        UpdateTooltip();
    }

    /// <summary>
    /// The subclasses also call this directly when a chest was not opened. That path skips the
    /// event check in UpdateMediator, so an override can't rely on an active event.
    /// </summary>
    protected abstract void UpdateContents(bool shouldAnimate);

    private void UpdateTooltip()
    {
        // An unknown name is reported at each update, and the tooltip keeps its earlier parameter.
        // A known type without a configuration is skipped without a report.
        if (ResourceType.GetExistingResourceType(tooltipResourceId) is not { } type)
        {
            ErrorTracking.RecordException(
                "ResourceTypeNotFoundException",
                $"Could not find Resource named {tooltipResourceId} - please check whether everything is set correctly in the dialog");
        }
        else if (resourceConfigurations.GetResourceConfiguration(type) is { } configuration)
        {
            tooltip.SetParam(new DescriptionTooltipParameter(configuration.Name ?? "", configuration.Description ?? ""));
        }
    }
}

/// <summary>The button for a special power, which must be charged before use.</summary>
public sealed class ShuffleEventChargedSpecialMediator : ShuffleEventButtonMediatorBase
{
    private static readonly AnimatorKey ChargeIncreased = "ChargeIncreased", PreChargeFull = "PreChargeFull",
        ChargeFull = "ChargeFull";

    [Wired] private readonly Text buttonText = null!;
    [Wired] private readonly Image resourceImage = null!;
    [Wired] private readonly Button activatePowerButton = null!;
    [Wired] private readonly string resourceId = "";
    [Wired] private readonly Animator buttonAnimator = null!;

    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly OpenChestCommand openChest = null!;

    /// <summary>
    /// Looked up once in OnWake. It stays null if resourceId names no existing type, and
    /// UpdateContents then leaves the button untouched.
    /// </summary>
    private ResourceType? resourceType;

    protected override void OnWake()
    {
        resourceType = ResourceType.GetExistingResourceType(resourceId);
        activatePowerButton.RemoveAllListeners();
        activatePowerButton.Clicked += OnActivate;
    }

    protected override void UpdateContents(bool shouldAnimate)
    {
        if (resourceType is null)
            return;
        var amount = resources.GetResourceByType(resourceType);
        var cap = resources.GetCapForResource(resourceType)?.Value;
        // Clears triggers that an earlier update may have left set, so that only the one chosen
        // below can take effect.
        buttonAnimator.ResetTrigger(ChargeIncreased);
        buttonAnimator.ResetTrigger(PreChargeFull);
        // Full means exactly at the cap. With 3 of 5 the button shows "3/5" and the resource's
        // picture; with 5 of 5 it shows only the text for "Use". Without a cap the comparison is
        // false, so 3 gives "3/0".
        var isFull = amount == cap;
        buttonText.Text = isFull ? this._("Use") : $"{amount}/{cap ?? 0}";
        resourceImage.Node.SetActive(!isFull);
        // A full power is still blocked while the board can be shuffled. The button then reads
        // "Use" but can't be clicked.
        activatePowerButton.Interactable = isFull && !Board.CanShuffle;
        if (shouldAnimate)
            buttonAnimator.SetTrigger(isFull ? PreChargeFull : ChargeIncreased);
        // Follows Interactable and not isFull, so a full but blocked power doesn't get the
        // animator's full state.
        buttonAnimator.SetBool(ChargeFull, activatePowerButton.Interactable);
    }

    /// <summary>
    /// OnActivate has disabled the button by then. Redrawing it makes the power usable again if it
    /// is still fully charged.
    /// </summary>
    [Inject]
    private void Listen(ChestNotOpenedSignal notOpened) => Subscribe(notOpened, _ => UpdateContents(shouldAnimate: false));

    private void OnActivate()
    {
        // Disabled before the command runs, so that a second click can't open the chest twice.
        activatePowerButton.Interactable = false;
        if (Chests.GetChest(ChestId) is { } chest)
            openChest.Execute(chest);
        else
            ErrorTracking.RecordException("ShuffleEventChestNotFound", $"Unable to get chest config for {ChestId}");
    }
}

/// <summary>
/// Makes the button of a charged power grey while the power would do nothing. The player can still click the button, and then
/// reads why.
/// </summary>
public sealed class ShuffleEventPowerShade : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly string power = "";
    [Wired] private readonly Node shade = null!;

    [Inject] private readonly IShuffleEventDataProvider board = null!;

    /// <summary>
    /// Double reward is idle while one is already active. Any other power is idle when no package
    /// is both hidden and unrevealed: with two hidden packages, one of them revealed, it still has
    /// something to do.
    /// </summary>
    private bool IsIdle => power == ResourceType.SPECIAL_PACKAGE_DOUBLE_REWARD.GetName()
        ? board.IsDoubleRewardActive
        : !board.ShuffleEventPackages.Any(package => package.State == ShuffleEventPackageState.HIDDEN && !package.IsRevealed());

    protected override void OnStart() => shade.SetActive(IsIdle);

    [Inject]
    private void Listen(ShuffleEventUpdatedSignal updated) => Subscribe(updated, () => shade.SetActive(IsIdle));
}

/// <summary>A button that buys a new board. The player pays with the event's currency.</summary>
public sealed class ShuffleEventShuffleButtonMediator : ShuffleEventButtonMediatorBase
{
    [Wired] private readonly Text buttonText = null!;
    [Wired] private readonly Button button = null!;
    [Wired] private readonly Node invitation = null!;

    [Inject] private readonly OpenCurrencyEventChestCommand openChest = null!;

    /// <summary>
    /// The chest from the last update, kept so that a click buys what the button was drawn for. It
    /// is null if there is no chest with this id.
    /// </summary>
    private ChestConfig? chestConfig;

    protected override void OnStart()
    {
        button.RemoveAllListeners();
        button.Clicked += OnBuy;
    }

    protected override void UpdateContents(bool shouldAnimate)
    {
        chestConfig = Chests.GetChest(ChestId);
        button.Interactable = Board.CanBuyShuffle(chestConfig);
        // Invites the player to buy once nothing is left to collect and the purchase is possible.
        // All is also true for an empty list, so a board without packages counts as collected.
        invitation.SetActive(
            button.Interactable && Board.ShuffleEventPackages.All(
                package => package.State == ShuffleEventPackageState.COLLECTED));
        // Without a chest or a cost, the button keeps the price it showed before.
        if (chestConfig is not null && Chests.GetChestCost(ChestId) is { } cost)
            buttonText.Text = cost.Costs.GetValueFor(ResourceType.EVENT_CURRENCY).AsFormattedAmount();
    }

    [Inject]
    private void Listen(ChestNotOpenedSignal notOpened) => Subscribe(notOpened, _ => UpdateContents(shouldAnimate: false));

    private void OnBuy()
    {
        // Checked again because the board or the balance may have changed since the last update.
        // The command below takes chestConfig as non-null, which relies on CanBuyShuffle returning
        // false for null.
        if (!Board.CanBuyShuffle(chestConfig))
            return;
        button.Interactable = false;
        openChest.Execute(chestConfig!);
    }
}

/// <summary>
/// Updates the buttons beside the board. After a reward, the buttons change only when the reward window has closed.
/// </summary>
public sealed class ShuffleEventToolSectionMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly ShuffleEventButtonMediatorBase[] buttons = [];

    [Inject] private readonly IShuffleEventDataProvider board = null!;

    /// <summary>
    /// Whether the player has just won a grand prize. If so, the buttons are updated only after the prize's window has closed.
    /// </summary>
    public bool ShouldWaitForGrandPrize { get; set; }

    /// <summary>
    /// Buttons are updated in the order of the wired array. With shouldAnimate, a charged power
    /// also fires a charge animation, which is why only closed reward windows pass true.
    /// </summary>
    public void UpdateButtons(bool shouldAnimate) => Array.ForEach(buttons, button => button.UpdateMediator(shouldAnimate));

    protected override void OnStart() => UpdateButtons(false);

    [Inject]
    private void Listen(
        TheaterEventChestRewardsDialogClosedSignal rewardsClosed, TheaterEventGrandPrizeRewardDialogClosedSignal prizeClosed,
        ShuffleEventUpdatedSignal updated, CurrencyEventShopClosedSignal shopClosed)
    {
        Subscribe(rewardsClosed, () =>
        {
            // After a grand prize this update is left to the prize window's own signal below. The
            // flag is only read here, so the code that sets it must also clear it.
            if (!ShouldWaitForGrandPrize)
                UpdateButtons(true);
        });
        Subscribe(prizeClosed, () => UpdateButtons(true));
        Subscribe(updated, () =>
        {
            // During an opening the board may change before the player has seen the reward. The
            // update is skipped then, and closing the reward window makes up for it.
            if (!board.GetIsPackageBeingOpened())
                UpdateButtons(false);
        });
        Subscribe(shopClosed, () => UpdateButtons(false));
    }
}
