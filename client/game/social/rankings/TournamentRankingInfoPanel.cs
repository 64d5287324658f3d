/*
 * Fills two independent parts of the tournament window: the player's rank with points, and the
 * tournament's status with its relic and a countdown. Each part has its own setup method, which
 * the owner calls again when the data may have changed. The countdown writes to the timer text
 * until it is stopped on destruction.
 */
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.WorldMap.Tournaments;

namespace Tessary.Client.Game.Social.Rankings;

/// <summary>Shows the player's own rank, and the current or the next tournament.</summary>
public sealed class TournamentRankingInfoPanel : Component
{
    [Wired] private readonly Text rankText = null!, pointsText = null!, tournamentStatusText = null!, timerText = null!;
    [Wired] private readonly Image relicImage = null!;
    [Wired] private readonly Node tournamentPanel = null!;

    [Inject] private readonly ITournamentDataProvider tournament = null!;
    [Inject] private readonly ICurrentRankDataProvider currentRanks = null!;
    [Inject] private readonly ISeasonalEventsModelDataProvider events = null!;
    [Inject] private readonly IResourceSpriteResolver sprites = null!;

    private readonly CountDownTimer countDownTimer = new();

    public void SetupRankingInfoPanel()
    {
        // Without a rank both texts become empty and their parents are hidden.
        var own = currentRanks.GetCurrentPlayerRank(RankingType.Tournament);
        rankText.Text = own?.Rank.ToString() ?? "";
        pointsText.Text = own?.Points.ToString() ?? "";

        // Hides the parent nodes, because they also contain icons, which mean nothing without the numbers.
        rankText.Node.Parent!.SetActive(own is not null);
        pointsText.Node.Parent!.SetActive(own is not null);
    }

    public void SetupTournamentInfoPanel()
    {
        var coming = events.GetTournamentOfEventStateComing();
        var isActive = tournament.IsActive();
        tournamentStatusText.Text = isActive ? this._("active:") : this._("upcoming:");
        // An active tournament names its good itself; otherwise the subtype of the coming event
        // does. With neither, good is null and the panel is hidden.
        var good = isActive ? tournament.GoodType() : ResourceType.GetResourceTypeForString(coming?.SubType);
        tournamentPanel.SetActive(good is not null);
        if (good is null)
            return;
        relicImage.Sprite = sprites.GetRelicSprite(good);

        // The current event counts only with at least 1 second left. With 0 left and a coming
        // event at 3600, the timer starts from 3600; if neither has time left, the text stays "-".
        var timed = tournament.GetCurrentTournamentEvent() is { RemainingTime: >= 1 } current ? current : coming;
        timerText.Text = "-";
        if (timed is { RemainingTime: >= 1 and var seconds })
            countDownTimer.Start(seconds, remaining => timerText.Text = TimeFormatting.GetRunningTimeDisplay((int)remaining));
    }

    protected override void OnDestroy() => countDownTimer.Stop();
}
