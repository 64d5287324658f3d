/*
 * Fills a row of chest views from the current rotation and handles clicks on them. OnStart caches
 * the chest images and either shows the rotation or hides the views and requests one, whose
 * arrival then fills them. A click on an affordable chest locks the row and goes to a method that
 * subclasses can override, for example to delay the opening. Signals unlock the row when a chest
 * was not opened, and keep the display of double points current.
 */
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Shop.Offers;

namespace Tessary.Client.Game.Events.Theater;

/// <summary>The chests that the player can buy. While one chest is being opened, all chests are locked.</summary>
public abstract class TheaterChestContainerMediator<T> : SceneObjectWithSignalSubscriber where T : CurrencyEventChestView
{
    [Inject] private readonly IChestsDataProvider chests = null!;
    [Inject] private readonly ICurrencyEventDataProvider currencyEvent = null!;
    [Inject] private readonly ITheaterEventChestImagesProvider images = null!;
    [Inject] private readonly OpenAndCollectCurrencyEventChestCommand openChestAndCollect = null!;
    [Inject] private readonly UpdateChestRotationCommand updateRotation = null!;

    /// <summary>
    /// Filled once in OnStart, before any view is updated, because GetChestImage reads only from
    /// here. A chest that is missing gives null, and the view then keeps its earlier picture.
    /// </summary>
    private readonly Dictionary<ChestConfig, Sprite?> cachedChestImages = [];

    [Wired]
    protected List<T> EventChestViews { get; private set; } = [];

    protected IReadOnlyCollection<ChestConfig> EventChests => cachedChestImages.Keys;

    private string? EventSubType => currencyEvent.GetActiveEvent()?.SubType;

    protected override void OnStart()
    {
        foreach (var chest in chests.FindChests(currencyEvent.GetActiveEventConfig()?.Id, ChestType.EVENT_CHEST))
            cachedChestImages[chest] = images.GetChestImage(chest);
        if (chests.GetChestRotation(EventSubType) is not null)
        {
            UpdateViews();
            return;
        }

        // Hiding the views is also the mark that OnChestRotationUpdated checks: it fills them by
        // itself only while none is active.
        EventChestViews.ForEach(view => view.Node.SetActive(false));
        // Without an active event nothing is requested, and the views stay hidden.
        if (currencyEvent.GetActiveEvent() is { } active)
            updateRotation.Execute(active);
    }

    protected virtual void OnSkipAnimation()
    {
    }

    /// <summary>
    /// Called with the row already locked. An override that delays the opening must still run the
    /// command, or call this method, for the chest to be opened.
    /// </summary>
    protected virtual void OnEventChestClickedWithEnoughResources(ChestConfig chest) => openChestAndCollect.Execute(chest);

    /// <summary>Shows the chests that are on offer now.</summary>
    protected void UpdateViews()
    {
        if (chests.GetChestRotation(EventSubType) is not { } entries)
            return;
        // A mismatch is only reported. The loop below copes with both cases: two entries for three
        // views hide the third view, and a fourth entry is not shown.
        if (entries.Count != EventChestViews.Count)
        {
            ErrorTracking.RecordException(
                "UnexpectedNumberOfChestCosts.",
                $"Event data and scene setup do not match. EventChests: {entries.Count}, views: {EventChestViews.Count}");
        }

        foreach (var (index, view) in EventChestViews.Index())
        {
            // An entry whose chest has no config gives null as well, so its view is hidden instead
            // of showing old data.
            var chest = index < entries.Count ? chests.GetChest(entries[index].ChestId) : null;
            view.Node.SetActive(chest is not null);
            if (chest is not null)
                UpdateChestView(view, chest);
        }
    }

    protected void SetLocked(bool isLocked) => EventChestViews.ForEach(view => view.SetLockState(isLocked));

    protected Sprite? GetChestImage(ChestConfig chest) => cachedChestImages.GetValueOrDefault(chest);

    [Inject]
    private void Listen(
        ChestRotationChangedSignal rotationChanged, SkipEventAnimationSignal skipped, ChestNotOpenedSignal notOpened,
        ShopOffersUpdatedSignal offersUpdated, SeasonalEventsUpdatedSignal eventsUpdated)
    {
        // The offer of double progress points may begin or end while the chests are visible.
        Subscribe(offersUpdated, ShowDoublePayback);
        Subscribe(eventsUpdated, ShowDoublePayback);
        Subscribe(rotationChanged, OnChestRotationUpdated);
        Subscribe(skipped, OnSkipAnimation);
        // Makes the chests clickable again after a failed opening. After a successful one,
        // UpdateViews does so for the views it fills, because SetButtonAction enables the button.
        Subscribe(notOpened, _ => SetLocked(false));
    }

    // Shows the chests only if none are visible yet. Otherwise the subclass shows the new chests later.
    private void OnChestRotationUpdated()
    {
        // While old chests are visible they are left alone, so a subclass must call UpdateViews
        // itself when it is ready to exchange them.
        if (!EventChestViews.Exists(view => view.Node.ActiveSelf))
            UpdateViews();
    }

    private void ShowDoublePayback() =>
        EventChestViews.ForEach(view => view.SetDoublePaybackActive(currencyEvent.IsDoublePaybackOfferActive()));

    private void UpdateChestView(T view, ChestConfig chest)
    {
        view.SetupChest(chest);
        view.SetupChestImage(GetChestImage(chest));
        // A missing cost is shown as 0, and so is a missing payback below.
        view.SetEventCurrencyCost(chests.GetChestCost(chest.Id)?.Costs.GetValueFor(ResourceType.EVENT_CURRENCY) ?? 0);
        view.SetDoublePaybackActive(currencyEvent.IsDoublePaybackOfferActive());
        view.SetEventPaybackAmount(currencyEvent.GetEventChestPaybackRewardById(chest.Id)?.Value ?? 0);
        // Replaces the action of the previous chest and enables the button, so updating a view
        // also ends its lock. The chest passed on is the one the view holds when it is clicked.
        view.SetButtonAction((clicked, _) => OnEventChestClicked(clicked));
        view.SetupTooltip(chest.Id);
    }

    private void OnEventChestClicked(ChestConfig chest)
    {
        if (currencyEvent.HasEnoughResourcesToOpenChest(chest))
        {
            // Locked before the opening starts, so a quick second tap cannot open another chest.
            // The branch below does not lock, so the chests stay clickable there.
            SetLocked(true);
            OnEventChestClickedWithEnoughResources(chest);
        }
        else
        {
            // The player can't afford the chest, so this command opens the event's shop instead.
            openChestAndCollect.Execute(chest);
        }
    }
}
