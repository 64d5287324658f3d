/*
 * Runs a panel where the player picks a resource in a dropdown and watches a video to boost it.
 * Both signals lead to Refresh, which updates the watch button from the credits left and the
 * progress bar from the running effect. A running effect locks the dropdown, moves the bar to the
 * remaining time in a tween of one second and then hands the bar to a countdown, whose end unlocks
 * the dropdown. The bar's maximum comes from the resource selected in the dropdown, not from the
 * effect.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Engine.Ui.Progress;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Quests;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Shop.Videos;

/// <summary>Lets the player watch videos to boost the production of a chosen resource.</summary>
public sealed class VideoAdHobbyRoomMediator : AbstractContent
{
    [Wired] private readonly BuildersBonusEffectDropdownMediator dropdownMediator = null!;
    [Wired] private readonly ButtonComponent videoAdButton = null!;
    [Wired] private readonly Image workerImage = null!, runningEffectImage = null!;
    [Wired] private readonly ProgressBar remainingTimeProgressBar = null!;

    [Inject] private readonly IQuestSpriteResolver questSprites = null!;
    [Inject] private readonly IVideoAdSpriteResolver videoAdSprites = null!;
    [Inject] private readonly IResourceSpriteResolver resourceSprites = null!;
    [Inject] private readonly IVideoAdDataProvider videoAds = null!;
    [Inject] private readonly VideoAdShowVideoAdCommand showVideoAd = null!;

    private readonly CountDownTimer countDownTimer = new();
    private Tween? tween;

    protected override void SetupUI()
    {
        remainingTimeProgressBar.MinValue = 0;
        dropdownMediator.OnSelectedResource += OnSelectedResource;
        workerImage.Sprite = questSprites.GetBuilderQuestGiverBody();
        Refresh();
    }

    protected override void OnDestroy()
    {
        // The countdown and the tween both write to the progress bar, so neither may outlive the
        // panel.
        countDownTimer.Stop();
        tween?.Kill();
        dropdownMediator.OnSelectedResource -= OnSelectedResource;
        base.OnDestroy();
    }

    [Inject]
    private void Initialize(VideoAdCreditsChangedSignal creditsChanged, EffectsModelUpdatedSignal effectsUpdated)
    {
        Subscribe(creditsChanged, Refresh);
        Subscribe(effectsUpdated, Refresh);
    }

    private void Refresh()
    {
        UpdateWatchButton();
        UpdateRunningBonus();
    }

    private void UpdateWatchButton()
    {
        var hasCredits = videoAds.HasCreditsLeft(VideoAdFeature.BuildersBonus);
        videoAdButton.SetButtonActive(hasCredits);
        videoAdButton.OverwriteOnClickListener(Watch);
        videoAdButton.SetIcon(videoAdSprites.GetVideoAdButtonIcon(VideoAdFeature.BuildersBonus));
        if (hasCredits)
            videoAdButton.SetText(this._("VIDEO_ADS|Watch"));
    }

    private void UpdateRunningBonus()
    {
        remainingTimeProgressBar.ShowText(false);
        // A tween left over from the last refresh would compete for the bar's value and start a
        // countdown of its own when it completes.
        tween?.Kill();
        if (videoAds.GetActiveBuildersBonusEffect() is not { } effect)
        {
            remainingTimeProgressBar.Value = 0;
            dropdownMediator.SetDropDownActive(true);
            return;
        }

        // The player cannot choose another resource while a bonus is running.
        dropdownMediator.SetDropDownActive(false);
        // The countdown writes the same value as the tween, so it has to stand still until the bar
        // has reached the remaining time.
        countDownTimer.Stop();
        tween = Tween.To(
                () => remainingTimeProgressBar.Value, value => remainingTimeProgressBar.Value = value, effect.RemainingTime, 1)
            .WithEase(Ease.Linear).For(this).OnComplete(() =>
            {
                // The text appears only now, because the values the bar passes through during the
                // tween are not real remaining times.
                remainingTimeProgressBar.ShowText(true);
                countDownTimer.Start(
                    effect.RemainingTime, seconds => remainingTimeProgressBar.Value = (float)seconds, OnBonusEnded);
            });
    }

    private void OnBonusEnded()
    {
        remainingTimeProgressBar.ShowText(false);
        dropdownMediator.SetDropDownActive(true);
    }

    private void OnSelectedResource(IBuildersBonusConfig config)
    {
        runningEffectImage.Sprite = resourceSprites.GetSpriteForResource(config.ResourceType);
        // The bar spans the time of as many videos as the limit allows: an ExtendTime of 3600 with
        // a limit of 4 gives 14400. A limit of 0 counts as 1, so the maximum does not collapse to
        // zero before the limits are known.
        remainingTimeProgressBar.MaxValue =
            config.ExtendTime * Math.Max(videoAds.GetMaxCreditsForFeature(VideoAdFeature.BuildersBonus), 1);
    }

    private void Watch()
    {
        // Without a selected resource, a click does nothing.
        if (dropdownMediator.GetSelectedBuildersBonusConfig() is { } config)
            showVideoAd.Execute(new BuildersBonusVideoAdContext(config.ResourceType));
    }
}
