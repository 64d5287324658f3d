/*
 * Fills the league window with a countdown and one banner for each league. SetupUI needs wired
 * banners and an active event; it then starts the timer and calls SetupBannerViews, which runs
 * again on each EventLeagueUpdatedSignal. Banners, leagues and minimum points are matched by
 * index, so all three must be in the same order. The window closes if no event is active during
 * setup, or when the event finishes.
 */
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Engine.Ui.Texts;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.Social.Portraits;

namespace Tessary.Client.Game.Events.Leagues;

/// <summary>
/// Shows all leagues, from the best to the lowest. The player's own league is marked with the player's portrait.
/// </summary>
public sealed class EventLeagueContentMediator : AbstractContent
{
    private const int ONE_HUNDRED_PERCENT = 100;

    [Wired] private readonly List<EventLeagueBannerMediator> bannerViews = [];
    [Wired] private readonly CountDownText countdown = null!;
    [Wired] private readonly Text descriptionText = null!;

    [Inject] private readonly IEventLeagueConfigDataProvider configs = null!;
    [Inject] private readonly IEventLeagueDataProvider leagues = null!;
    [Inject] private readonly IPortraitAssetProvider portraits = null!;
    [Inject] private readonly IOwnPlayerModelDataProvider ownPlayer = null!;
    [Inject] private readonly ICurrencyEventDataProvider currencyEvent = null!;

    protected override void SetupUI()
    {
        if (bannerViews.Count == 0)
        {
            ErrorTracking.RecordException(
                "EventLeagueContentMissingBannerViews", "No bannerviews defined in event league content");
            return;
        }

        if (currencyEvent.GetActiveEvent() is not { } active)
        {
            Close();
            return;
        }

        countdown.StartTimer(active.RemainingTime, doesTextColorChange: true);
        SetupBannerViews();
    }

    [Inject]
    private void Listen(EventLeagueUpdatedSignal updated, CurrencyEventFinishedSignal finished)
    {
        Subscribe(updated, SetupBannerViews);
        Subscribe(finished, Close);
    }

    private void SetupBannerViews()
    {
        var current = configs.GetCurrentLeagueConfig();
        var minimum = leagues.GetMinimumPointsForEventLeagues();
        var all = current?.EventLeagueConfigs ?? [];
        // A mismatch is reported, but the window still shows what it can. With 5 banners, 4
        // leagues and 3 minimum points, banners 0 to 2 are shown and 3 and 4 are hidden.
        if (all.Count != bannerViews.Count || all.Count != minimum.Count)
        {
            ErrorTracking.RecordException(
                "EventLeagueContentConfigViewMissMatch",
                $"Found {bannerViews.Count} bannerViews, {all.Count} configs, {minimum.Count} minpoints");
        }

        // Null if the leagues and minimum points differ in number; then no banner is marked.
        // Otherwise it is an element of the same stored list as the leagues shown here, so the
        // comparison below finds it.
        var own = leagues.GetCurrentEventLeague();
        foreach (var (index, banner) in bannerViews.Index())
        {
            var isShown = index < all.Count && index < minimum.Count;
            banner.Node.SetActive(isShown);
            if (isShown)
                SetupBannerView(banner, all[index], minimum[index], all[index] == own);
        }

        if (current is not null)
            descriptionText.Text = current.Description;
    }

    /// <summary>
    /// A league of 100 percent gets no percentage text. A league of 5 percent with a minimum of 200
    /// points shows "5%" and "200+".
    /// </summary>
    private void SetupBannerView(EventLeagueBannerMediator banner, EventLeagueConfig league, int minimum, bool isOwn) =>
        banner.SetViewData(
        league.TopPercentage == ONE_HUNDRED_PERCENT ? "" : $"{league.TopPercentage}%",
        league.Name,
        $"{minimum}+",
        isOwn ? portraits.GetPlayerPortrait(ownPlayer.PortraitId) : null,
        isOwn,
        league.Rewards,
        leagues.GetCurrentPoints());
}
