using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Hud.FlyingIcons;
using Tessary.Client.Game.Inventory.Crafting;

namespace Tessary.Client.Game.Inventory.Window;

/// <summary>
/// The card of one item. In disenchant mode, the card only has a button that turns the item into spell fragments.
/// </summary>
public abstract class AbstractInventoryItemSlotView : SceneObjectWithSignalSubscriber
{
    [Wired]
    private readonly float amountChangeTweenDuration = 0.26f, amountChangeTweenScale = 1.4f,
        amountChangeCardShakeForce = 3;
    [Wired] private readonly DisenchantButton disenchantButton = null!;
    [Wired] private readonly Text amount = null!;
    [Wired] private readonly Button cardButton = null!;
    [Wired] private readonly Template flyingBlimpViewTemplate = null!;
    [Wired] private readonly Node flyingBlimpStartTransform = null!;

    [Inject] private readonly ICraftingDataProvider crafting = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly DisenchantItemCommand disenchantItem = null!;
    [Inject] private readonly UIFlyingBlimpCommand flyIcon = null!;

    private int? currentAmount;
    private Vector2? cardPlace;

    public IInventoryItem Item { get; private set; } = null!;

    protected virtual bool CanBeDisenchanted => true;

    /// <summary>The icon of the disenchant button; null for the default icon.</summary>
    protected virtual Sprite? DisenchantIcon => null;

    public void Init(Action<IInventoryItem> onItemClicked)
    {
        cardButton.Clicked += () => onItemClicked(Item);
        disenchantButton.AddListener(OnDisenchantClicked);
    }

    public void SetItem(IInventoryItem item)
    {
        if (Item is null || item.Id != Item.Id || item.Subtype != Item.Subtype)
            currentAmount = null;
        Item = item;
        Topic.Set(Node, (item.Id, item.Subtype));
        Show(item);
        SetAmount(item.Amount);
        disenchantButton.Setup(crafting.GetSpellFragmentValue(item), DisenchantIcon, crafting.HasSpellFragmentBonus());
        OnDisenchantModeUpdated(crafting.IsDisenchanting);
    }

    protected abstract void Show(IInventoryItem item);

    protected virtual void OnDisenchantModeUpdated(bool isDisenchanting)
    {
        cardButton.Interactable = !isDisenchanting;
        disenchantButton.Show(isDisenchanting);
        disenchantButton.Enable(CanBeDisenchanted);
    }

    [Inject]
    private void Listen(DisenchantModeUpdatedSignal modeUpdated) => Subscribe(modeUpdated, isDisenchanting =>
    {
        if (Item is not null)
            OnDisenchantModeUpdated(isDisenchanting);
    });

    private void SetAmount(int value)
    {
        if (currentAmount is { } before && before != value)
            AnimateAmount();
        currentAmount = value;
        amount.Text = value.AsTimesAmount();
    }

    private void AnimateAmount()
    {
        amount.Node.KillTweens();
        amount.Node.LocalScale = Vector2.One;
        amount.Node.TweenScale(amountChangeTweenScale, amountChangeTweenDuration / 2).WithLoops(2, LoopMode.BackAndForth);
        var card = cardButton.Node;
        card.KillTweens();
        card.LocalPosition = cardPlace ??= card.LocalPosition;
        card.PunchPosition(new Vector2(amountChangeCardShakeForce), amountChangeTweenDuration, vibrato: 40);
    }

    // Keeps the clicked item, because the card may change to another item while the confirmation window is open.
    private void OnDisenchantClicked()
    {
        var item = Item;
        if (crafting.ShouldShowDisenchantConfirmationWindow(item))
            openDialog.Execute(
                DialogConstants.DisenchantConfirmationPopup, new DisenchantConfirmationPopupParam(item, () => Disenchant(item)));
        else
            Disenchant(item);
    }

    private void Disenchant(IInventoryItem item)
    {
        flyIcon.Execute(new UIFlyingBlimpParameter(flyingBlimpViewTemplate, flyingBlimpStartTransform)
        {
            BlimpText = crafting.GetSpellFragmentValue(item).AsFormattedAmount(),
        });
        disenchantItem.Execute(item);
    }
}
