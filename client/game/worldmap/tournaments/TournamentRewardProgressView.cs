/*
 * Adds the tournament's parts to the shared progress view: total points, archive button,
 * participation text, bonus artwork and a banner with a countdown. The banner is set up in OnStart
 * from the event data, while TournamentRewardProgressMediator calls the public methods as its own
 * data changes. The bar, banner, timer and text nodes come from the base class.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Images;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Fellowships.Perks;

namespace Tessary.Client.Game.WorldMap.Tournaments;

public sealed class TournamentRewardProgressView : RewardProgressView
{
    [Wired] private readonly AssetBundleImage rightBackgroundImage = null!, leftBackgroundImage = null!;
    [Wired] private readonly AssetBundleImage[] flagImages = [];
    [Wired] private readonly ButtonComponent tournamentArchiveButton = null!;

    [Inject] private readonly IFellowshipProgressionDataProvider progression = null!;
    [Inject] private readonly ITournamentDataProvider tournament = null!;
    [Inject] private readonly ISeasonalEventsModelDataProvider events = null!;

    public void SetTotalPoints(int total) => ProgressBar.SetCompletedText($"{this._("Total:")} {total}");

    public void SetupTournamentArchiveButton(Action onClick)
    {
        // Overwriting the listener, rather than adding one, keeps a repeated setup from opening
        // the popup twice.
        if (progression.ShouldDisplayFellowshipProgressTournamentUI)
            tournamentArchiveButton.OverwriteOnClickListener(onClick);
        else
            tournamentArchiveButton.Node.SetActive(false);
    }

    /// <summary>Shows why the player gets none of the fellowship's rewards, or hides the text if the player gets them.</summary>
    public void SetParticipationInfoText(bool hasPoints, bool canContribute)
    {
        // Only a player who has points and can contribute sees no text. When both are missing, the
        // text about next week wins, since points would not help.
        ParticipationInfoNode.SetActive(!hasPoints || !canContribute);
        ParticipationInfoText.Text = canContribute
            ? this._("FS_TOURN|Earn at least one tournament point to participate.")
            : this._("FELLOWSHIPPROGRESS|You will be able to earn fellowship rewards when the tournament restarts next week.");
    }

    public void ActiveBonusSkin()
    {
        SetSprites("ui_bg_tournament_big_left_bonus", leftBackgroundImage);
        SetSprites("ui_bg_tournament_big_right_bonus", rightBackgroundImage);
        SetSprites("ui_deco_tournament_flags_bonus", flagImages);
    }

    protected override void OnStart()
    {
        StopTimer();
        var shown = tournament.GetCurrentTournamentEvent();
        // The pattern also matches null, so a missing event and one with no time left both give
        // way to the coming tournament. If that has no time left either, the banner is hidden and
        // no timer starts.
        if (shown is not { RemainingTime: > 0 })
            shown = events.GetTournamentOfEventStateComing();
        BannerContainer.SetActive(shown is { RemainingTime: > 0 });
        if (shown is { RemainingTime: > 0 and var seconds })
            CountDownTimer.Start(seconds, TimerTick, FinishedCallback);
    }

    private void SetSprites(string spriteName, params AssetBundleImage[] images)
    {
        // A sprite that cannot be found leaves the images as they are rather than blank.
        if (Assets.GetUISprite(spriteName, TournamentConstants.TOURNAMENTS_ASSET_BUNDLE_NAME) is not { } sprite)
            return;
        foreach (var image in images)
            image.Sprite = sprite;
    }
}
