/*
 * Shows one package and sends the request to open it. SetData redraws the view from the package's
 * state and can be called again for each update; it leaves the open button hidden until the owner
 * calls ShowOpenPackageButton. Taps on the package go to the owner through a callback, while taps
 * on the open button are handled here. SendFlying moves the reward away before the shuffle and
 * FlyBack drops the hidden sprite afterwards. Both finish a running flight first and rely on the
 * rest positions read in OnStart.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Infos;
using Tessary.Client.Game.Rewards.Tooltips;
using Tessary.Client.Game.Rewards.Views;

namespace Tessary.Client.Game.Events.Shuffle;

/// <summary>A package on the board. Its reward is visible before the shuffle, then hidden, and finally collected.</summary>
public sealed class ShuffleEventPackageMediator : Component
{
    private const int DOUBLE_FACTOR = 2, SINGLE_FACTOR = 1;
    private const float PACKAGE_COLLECTED_ALPHA = 0.5f, PACKAGE_NOT_COLLECTED_ALPHA = 1;

    [Wired] private readonly Button buttonComponent = null!, functionalOpenPackageButton = null!;
    [Wired] private readonly ButtonComponent visualOpenPackageButton = null!;
    [Wired] private readonly Image hiddenSprite = null!;
    [Wired] private readonly int hiddenSpritesCount = 4;
    [Wired] private readonly RewardTooltip rewardTooltip = null!;
    [Wired]
    private readonly Node openedState = null!, closedState = null!, revealedMark = null!, doubledMark = null!,
        highlightFrame = null!;
    [Wired] private readonly float bounceFactor = 10;
    [Wired] private readonly Color defaultCountTextColor = Color.White, doubleModifierCountTextColor = Color.White;
    [Wired] private readonly AmountBenefitRewardView rewardView = null!;
    [Wired] private readonly CanvasGroup rewardCanvasGroup = null!, modifierCanvasGroup = null!;
    [Wired] private readonly Node? currencyCostSign;
    [Wired] private readonly Text? currencyCostSignText;

    [Inject] private readonly OpenShufflePackageCommand openPackage = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly ICurrencyEventAssetProvider assets = null!;
    [Inject] private readonly IAmountBenefitRewardInfoFactory rewardInfos = null!;
    [Inject] private readonly IRewardInfoDataProvider rarities = null!;
    [Inject] private readonly IShuffleEventDataProvider board = null!;
    [Inject] private readonly IShuffleEventSpriteResolver sprites = null!;

    private ShuffleEventPackage? package;
    private ResourceCollection openPackageCosts = ResourceCollection.EMPTY_COLLECTION;
    private Action? packageTouchCallback;
    /// <summary>
    /// Local positions of the reward and the hidden sprite in the resting layout. The flights are
    /// built from these and not from the current positions, so repeated flights do not drift.
    /// </summary>
    private Vector2 rewardRest, hiddenRest;
    private Sequence? flight;

    /// <summary>
    /// False for a preview, a collected or an unknown state, and before the first SetData.
    /// </summary>
    public bool IsClosed => package?.State == ShuffleEventPackageState.HIDDEN;

    public void SetPackageTouchCallback(Action callback) => packageTouchCallback = callback;

    public void SetData(ShuffleEventPackage package, ResourceCollection? openPackageCosts)
    {
        this.package = package;
        this.openPackageCosts = openPackageCosts ?? ResourceCollection.EMPTY_COLLECTION;
        // Assigned once, so that a package keeps the same cover through all later updates.
        hiddenSprite.Sprite ??= sprites.GetHiddenSprite(hiddenSpritesCount);
        visualOpenPackageButton.SetText(this._("Open"));
        var isCollected = package.State == ShuffleEventPackageState.COLLECTED;
        SetRewardView(package);
        openedState.SetActive(isCollected);
        closedState.SetActive(!isCollected);
        rewardCanvasGroup.Alpha = modifierCanvasGroup.Alpha = GetShuffleAlpha(isCollected);
        rewardView.Node.SetActive(package.Reward is not null);
        // The cover and the reward are never shown together: the reward's presence decides, not
        // the state. A package that is still closed but has a known reward shows that reward, and
        // a collected one without a reward shows neither.
        hiddenSprite.Node.SetActive(package.Reward is null && !isCollected);
        revealedMark.SetActive(package.IsRevealed() && !isCollected);
        doubledMark.SetActive(package.IsDoubled());
        foreach (var modifier in package.Modifiers.Where(each => each == ShuffleEventPackageModifier.UNKNOWN))
            ErrorTracking.RecordException("MissingAssignment", $"There is no mark for the modifier {modifier}.");
        currencyCostSignText?.Color = package.IsDoubled() ? doubleModifierCountTextColor : defaultCountTextColor;
        currencyCostSignText?.Text = this.openPackageCosts.GetValueFor(ResourceType.EVENT_CURRENCY).AsFormattedAmount();
        currencyCostSign?.SetActive(package.State == ShuffleEventPackageState.HIDDEN);
        // SetData runs on every update, so the old listeners must go first; otherwise one tap
        // would be handled several times.
        buttonComponent.RemoveAllListeners();
        buttonComponent.Clicked += OnPackageTapped;
        functionalOpenPackageButton.RemoveAllListeners();
        functionalOpenPackageButton.Clicked += OnOpenTapped;
        visualOpenPackageButton.SetButtonActive(true);
        HideOpenPackageButton();
        // The frame marks packages that can still be opened. The doubled mark above, by contrast,
        // stays on a collected package.
        highlightFrame.SetActive(!isCollected && (package.IsRevealed() || package.IsDoubled()));
    }

    /// <summary>
    /// Call it after SetData, which would otherwise switch both nodes back according to the
    /// package's own modifiers.
    /// </summary>
    public void SetDoubleRewardActive()
    {
        doubledMark.SetActive(true);
        highlightFrame.SetActive(true);
    }

    /// <summary>Shows the button if the package is closed.</summary>
    public void ShowOpenPackageButton() => SetOpenPackageButtonVisible(IsClosed);

    public void HideOpenPackageButton() => SetOpenPackageButtonVisible(false);

    /// <summary>Makes the visible reward dip and fly away.</summary>
    /// <param name="offset">The direction and distance of the flight, in screen pixels.</param>
    public void SendFlying(Vector2 offset, float duration, float flyBounceTimeRelation)
    {
        // Ends an unfinished flight, so that two sequences never move the same node.
        Land();
        var node = rewardView.Node;
        currencyCostSign?.SetActive(false);
        // With a duration of 0.5, a relation of 0.9 and a bounceFactor of 10, the reward dips by
        // 10 in 0.05 seconds and then flies for 0.45. The second step is relative, so offset is
        // added to the dipped position.
        flight = new Sequence()
            .Append(node.TweenLocalPosition(rewardRest - new Vector2(0, bounceFactor), (1 - flyBounceTimeRelation) * duration))
            .Append(node.TweenPosition(offset, duration * flyBounceTimeRelation).Relative().WithEase(Ease.InQuad))
            .AppendCallback(() =>
            {
                hiddenSprite.Node.SetActive(false);
                node.SetActive(false);
                revealedMark.SetActive(false);
                doubledMark.SetActive(false);
                // The node returns to its place while it is invisible, so that a later SetData can
                // show the reward there without another move.
                node.LocalPosition = rewardRest;
            }).For(this);
    }

    /// <summary>Makes the package fall into its place.</summary>
    /// <param name="startHeight">The height at which the fall begins, in screen pixels.</param>
    public void FlyBack(float startHeight, float duration, float flyBackRandomRelation, float flyBounceTimeRelation)
    {
        Land();
        var node = hiddenSprite.Node;
        // Only the height changes here, so the sprite starts above its own column. The tweens
        // below bring it to hiddenRest in local coordinates.
        node.Position = node.Position with { Y = startHeight };
        var time = duration * flyBackRandomRelation;
        // Hides the cost sign by its scale, which leaves the active state from SetData alone. The
        // last step of the sequence scales it up again.
        currencyCostSign?.LocalScale = Vector2.Zero;
        // With a duration of 0.5 and both relations at 0.5 and 0.9, time is 0.25. After a random
        // wait of up to 0.25 seconds, the fall takes 0.225 and the two halves of the bounce 0.0125
        // each, so every package lands within 0.5 seconds, though not all at once.
        flight = new Sequence()
            .AppendInterval(time * Stage.Get<RandomSource>().Value())
            .Append(node.TweenLocalPosition(hiddenRest, time * flyBounceTimeRelation).WithEase(Ease.InQuad))
            .Append(node.TweenLocalPosition(hiddenRest + new Vector2(0, bounceFactor), time * (1 - flyBounceTimeRelation) * 0.5f))
            .Append(node.TweenLocalPosition(hiddenRest, time * (1 - flyBounceTimeRelation) * 0.5f))
            .AppendCallback(() => currencyCostSign?.TweenScale(1, 0.2f).For(this)).For(this);
    }

    public static float GetShuffleAlpha(bool isCollected) => isCollected ? PACKAGE_COLLECTED_ALPHA : PACKAGE_NOT_COLLECTED_ALPHA;

    protected override void OnStart()
    {
        // Must be read before a flight moves the nodes, or the packages would come to rest in the
        // wrong place.
        rewardRest = rewardView.Node.LocalPosition;
        hiddenRest = hiddenSprite.Node.LocalPosition;
    }

    private static bool IsEventPaybackReward(IReward reward) =>
        reward is ReceiveResourceReward { Resource.Type: var type } && type == ResourceType.EVENT_PAYBACK;

    private void Land()
    {
        flight?.Complete();
        flight = null;
        // A flight that was cut short may have left the sign at scale zero, so the scale is set
        // directly.
        currencyCostSign?.LocalScale = Vector2.One;
    }

    private void SetOpenPackageButtonVisible(bool isVisible)
    {
        visualOpenPackageButton.Node.SetActive(isVisible);
        functionalOpenPackageButton.Node.SetActive(isVisible);
    }

    private void SetRewardView(ShuffleEventPackage package)
    {
        // Switched off first, so that both early exits below leave no tooltip with the previous
        // reward.
        rewardTooltip.Enabled = false;
        if (package.Reward is null)
            return;
        var reward = WithAdditionalPayback(package, package.Reward);
        if (rewardInfos.ConvertToRewardInfo(reward) is not { } info)
        {
            ErrorTracking.Log($"Converting {reward} to RewardInfo resulted in NULL");
            return;
        }

        rewardView.SetReward(info, rarities.GetRarityDefinition(reward)?.ShopResourceInfoColor ?? Color.White);
        rewardTooltip.SetReward(reward);
        rewardTooltip.Enabled = true;
    }

    /// <summary>
    /// Adds the board's extra progress points to the amount shown. With a reward of 3 and an extra
    /// of 1, the result is 4, or 5 for a doubled package, because the factor applies to the extra
    /// alone. Rewards of another type, or a board without such an extra, return the reward
    /// unchanged.
    /// </summary>
    private IReward WithAdditionalPayback(ShuffleEventPackage package, IReward reward)
    {
        if (!IsEventPaybackReward(reward)
            || board.AdditionalRewards.FirstOrDefault(IsEventPaybackReward)
            is not ReceiveResourceReward { Resource.Value: var more })
        {
            return reward;
        }

        var amount = ((ReceiveResourceReward)reward).Resource.Value
            + more * (package.IsDoubled() ? DOUBLE_FACTOR : SINGLE_FACTOR);
        // Builds a new reward and leaves the one in the package as it is; adding to that one would
        // count the extra again on each SetData.
        return new ReceiveResourceReward(new Resource(ResourceType.EVENT_PAYBACK, amount));
    }

    private void OnPackageTapped()
    {
        if (package?.Reward is not null)
            rewardTooltip.ShowTooltip();
        // Runs even without a visible reward, because the owner uses it to select the package. For
        // a package that is not closed, ShowOpenPackageButton then keeps the button hidden.
        packageTouchCallback?.Invoke();
    }

    private void OnOpenTapped()
    {
        if (package is null)
            return;
        if (resources.HasEnoughResourcesFor(openPackageCosts))
        {
            // The visible button turns inactive and the one that takes the tap disappears, so a
            // second tap cannot send the request again. The next SetData makes the visible button
            // active again.
            visualOpenPackageButton.SetButtonActive(false);
            functionalOpenPackageButton.Node.SetActive(false);
            openPackage.Execute(package.Index);
        }
        else if (assets.GetEventAssetMapping().EventCurrencyShop is { } shop)
        {
            openDialog.Execute(shop);
        }
    }
}
