using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Content.Sprites;
using Tessary.Client.Engine.Ui.Lists;
using Tessary.Client.Game.Hud.Indicators;
using Tessary.Client.Game.Hud.SidePanels;
using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Game.Social.Notifications;

/// <summary>The list of notifications in the left side panel. The list is requested again whenever the player opens it.</summary>
public sealed class InGameNotificationsContent : AbstractSidePanelContent, IRequestCallback
{
    /// <summary>The templates of the rows. The index is the value of <see cref="InGameNotificationViewType"/>.</summary>
    [Wired] private readonly Template[] rowTemplates = null!;
    [Wired] private readonly Template filterButtonTemplate = null!;
    [Wired] private readonly Node requestSpinner = null!, filterContainer = null!;
    [Wired] private readonly RecyclerScrollview list = null!;
    [Wired] private readonly IndicatorMediator indicatorMediator = null!;
    [Wired] private readonly Text noNotificationsText = null!;

    [Inject] private readonly IInGameNotificationModelDataProvider notifications = null!;
    [Inject] private readonly INotificationFilterDataProvider filters = null!;
    [Inject] private readonly GetNotificationCommand getNotifications = null!;
    [Inject] private readonly SetNotificationFilterGroupStateCommand setFilterState = null!;
    [Inject] private readonly ClearIndicatorCommand clearIndicator = null!;
    [Inject] private readonly IFeatureModelDataProvider features = null!;
    [Inject] private readonly IBaseSpriteResolver sprites = null!;

    private readonly List<InGameNotificationFilterButton> filterButtons = [];
    private NotificationAdapter? adapter;
    private List<IInGameNotification> shown = [];

    public override string Title => this._("Notifications");

    public override void OnWillExpand(SidePanelContentId contentId)
    {
        base.OnWillExpand(contentId);
        if (!Node.ActiveSelf)
            return;
        requestSpinner.SetActive(true);
        noNotificationsText.Node.SetActive(false);
        list.SetToStart();
        getNotifications.Execute(this);
    }

    public void OnSuccess() => requestSpinner.SetActive(false);

    public void OnError(IError error) => requestSpinner.SetActive(false);

    protected override void OnStart()
    {
        adapter = new NotificationAdapter(rowTemplates, Container);
        list.SetAdapter(adapter);
    }

    protected override void ClearIndicators() => clearIndicator.Execute(IndicatorId.NOTIFICATIONS);

    [Inject]
    private void Listen(
        InGameNotificationsUpdatedSignal listUpdated, InGameNotificationUpdatedSignal updated,
        FeaturesUpdatedSignal featuresUpdated)
    {
        // Sets up the handle and its badge already here, because both are visible before the panel is first opened.
        UpdateHandle();
        indicatorMediator.Init(IndicatorId.NOTIFICATIONS, IndicatorType.SYMBOL);
        Subscribe(listUpdated, OnNotificationsUpdated);
        Subscribe(featuresUpdated, UpdateHandle);
        Subscribe(updated, notification =>
        {
            if (shown.FindIndex(each => each.Id == notification.Id) is >= 0 and var index)
                adapter?.NotifyItemChanged(index);
        });
    }

    private void UpdateHandle() => HandleMediator?.Node.SetActive(features.IsFeatureUnlocked(FeatureId.NEIGHBOURHOOD));

    private void OnNotificationsUpdated()
    {
        UpdateFilters();
        if (!IsExpanded)
            return;
        shown = notifications.GetFilteredNotifications();
        adapter?.UpdateData(shown);
        noNotificationsText.Node.SetActive(shown.Count == 0);
        noNotificationsText.Text = notifications.HasActiveFilters()
            ? this._("There are no notifications with your current filter settings.")
            : this._("There are currently no notifications available");
    }

    private void UpdateFilters()
    {
        var groups = filters.GetNotificationFilterGroups();
        filterContainer.SetActive(groups.Count > 0);
        while (filterButtons.Count < groups.Count)
            filterButtons.Add(filterButtonTemplate.Instantiate(filterContainer).Require<InGameNotificationFilterButton>());
        for (var index = 0; index < filterButtons.Count; index++)
        {
            filterButtons[index].Node.SetActive(index < groups.Count);
            if (index >= groups.Count)
                continue;
            var group = groups[index];
            filterButtons[index].Setup(
                sprites.GetUiIcon("ui_icon_" + group.Icon) ?? sprites.GetUIIconFromResources(group.Icon),
                NameOf(group), notifications.IsShown(group), isOn =>
                {
                    setFilterState.Execute(group, isOn);
                    list.SetToStart();
                });
        }
    }

    // The groups get their titles here, because the server sends only their ids.
    private string NameOf(NotificationFilterGroup group) => group.Id switch
    {
        "help" => this._("NOTIFICATIONS|Help"),
        "trade" => this._("NOTIFICATIONS|Trade"),
        "fellowship" => this._("NOTIFICATIONS|Fellowship"),
        "wonders" => this._("NOTIFICATIONS|Wonders"),
        "events" => this._("NOTIFICATIONS|Events"),
        _ => "",
    };

    private sealed class NotificationAdapter(Template[] templates, Container container)
        : AbstractTemplatesBasedViewAdapter<IInGameNotification, BaseInGameNotificationSlot>(templates, null)
    {
        public override int GetViewTypeAtPosition(int itemIndex) => (int)Data[itemIndex].InGameNotificationViewType;

        protected override Node InstantiateObject(Template rowTemplate, int viewType) => container.Instantiate(rowTemplate, null);

        protected override void SetViewData(BaseInGameNotificationSlot view, IInGameNotification data) =>
            view.SetNotification(data);

        protected override bool HasViewTypeChangedAtAnyPosition(
            IReadOnlyList<IInGameNotification> newData, IReadOnlyList<IInGameNotification> oldData) =>
            newData.Zip(oldData).Any(pair => pair.First.InGameNotificationViewType != pair.Second.InGameNotificationViewType);
    }
}
