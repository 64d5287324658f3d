using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Engine.Ui.Lists;
using Tessary.Client.Game.Rewards.Gifts;

namespace Tessary.Client.Game.Shop.Window;

/// <summary>Shows all groups of products side by side, with a tab for each group.</summary>
public sealed class CashShopContentMediator : AbstractContent
{
    private const float SCROLL_ANIMATION_DURATION = 0.25f, GiftScrollDuration = 0.5f;

    // A group that takes at least this share of the list's width is aligned to the left. Narrower groups are centred.
    private const float WideGroup = 0.75f;

    // Aligns a group to the right, so that its last card is visible.
    private const float AtLastCard = 1;

    [Wired] private readonly RecyclerScrollview list = null!;
    [Wired] private readonly Template groupTemplate = null!, tabTemplate = null!;
    [Wired] private readonly Node tabContainer = null!;
    [Wired] private readonly CashShopBannerView banner = null!;

    [Inject] private readonly IPremiumShopModelDataProvider model = null!;
    [Inject] private readonly IPremiumShopModelSetters setters = null!;
    [Inject] private readonly IGiftModelDataProvider gift = null!;
    [Inject] private readonly SetResourceQueryingForNextPurchaseCommand setResourceQuerying = null!;

    private readonly List<CashShopTabMediator> tabs = [];
    private CashShopGroupScrollViewAdapter? adapter;
    private bool cameForGift;

    public void UpdateGroups(IReadOnlyList<ICashShopGroup> groups)
    {
        tabContainer.RemoveAllChildren();
        tabs.Clear();
        for (var i = 0; i < groups.Count; i++)
        {
            var index = i;
            var tab = Container.Instantiate<CashShopTabMediator>(tabTemplate, tabContainer);
            tab.Setup(groups[i].TabTitle, () => ScrollToGroupAtIndex(index));
            tabs.Add(tab);
        }

        banner.UpdateDataSet(groups);
        adapter = new CashShopGroupScrollViewAdapter(groupTemplate, groups, Container, model, gift);

        // Ends the list early if the free space after the last group would push the group's first card out of view.
        var widthAtEnd = adapter.GetWidthForViewAtPosition(groups.Count - 1) + 2 * CashShopGroupScrollViewAdapter.Spacing;
        list.SetEndPadding(model.ShouldAddPadding(groups[^1]) ? (int)Math.Min(list.ViewPortWidth - widthAtEnd, 0) : 0);
        list.SetAdapter(adapter);
        OnActiveItemChanged(Math.Max(list.ActiveItem, 0));
    }

    /// <summary>Jumps to the group with the given offer, or to the first group if no group has that offer.</summary>
    public void DisplayGroupForOffer(string? offerId)
    {
        var index = Math.Max(model.GetAllCashShopGroups().ToList().FindIndex(group => group.OfferId == offerId), 0);
        list.SetPositionAnchoredLayout(index, GetAnchorForTab(index));
        if (model.ShouldScrollToGift)
        {
            list.ScrollToPositionAnchoredLayout(tabs.Count - 1, GiftScrollDuration, AtLastCard);
            setters.SetShouldScrollToGift(false);
            cameForGift = true;
        }
        else if (cameForGift)
        {
            // Jumps to the gift again. New prices from the store may have rebuilt the list while it was scrolling.
            list.SetPositionAnchoredLayout(tabs.Count - 1, AtLastCard);
        }
    }

    protected override void SetupUI()
    {
        list.OnActiveItemChanged += OnActiveItemChanged;
        ParentMediator?.CloseButton?.Clicked += () => setResourceQuerying.Execute(false);
    }

    private void ScrollToGroupAtIndex(int index) =>
        list.ScrollToPositionAnchoredLayout(index, SCROLL_ANIMATION_DURATION, GetAnchorForTab(index));

    private float GetAnchorForTab(int index) =>
        adapter!.GetWidthForViewAtPosition(index) < WideGroup * list.ViewPortWidth ? 0.5f : 0;

    private void OnActiveItemChanged(int active)
    {
        for (var i = 0; i < tabs.Count; i++)
            tabs[i].SetActive(i == active);
        banner.OnActiveItemChanged(active);
    }
}
