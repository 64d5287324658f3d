/*
 * Drives the panel of one tournament province. Setup clears what the former province left behind,
 * adds the click handler and, if the province is not open yet, starts a call each second that
 * rewrites the timer text. PlayProvinceCompletedAnimation refreshes the same view, runs a sequence
 * and a star animation over it, and reports the end through a callback. The view, the countdown
 * and the click handler all read currentProvince, which Setup sets.
 */
using System.Globalization;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.WorldMap.Provinces;

namespace Tessary.Client.Game.WorldMap.Map;

/// <summary>
/// Shows a tournament province's number, its stars and when it opens. Plays an animation when the province is completed.
/// </summary>
public sealed class WorldMapInfoTournamentView : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly TournamentStars stars = null!;
    [Wired] private readonly Text provinceNumber = null!, timerText = null!;
    [Wired] private readonly SequencePlayer normalAnimation = null!, finalAnimation = null!;
    [Wired] private readonly Node checkmark = null!;
    [Wired] private readonly Button timerButton = null!;
    [Wired] private readonly float starAnimationDelay = 0.2f;

    [Inject] private readonly EnterTournamentProvinceSignal.Trigger enterProvince = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    private ITournamentProvince? currentProvince;
    private DelayedCall? secondsTimer;

    public void Setup(ITournamentProvince province)
    {
        // Without this, a second Setup would add the click handler twice and could overwrite the
        // reference to a running countdown, which could then no longer be removed.
        UnsubscribeSignals();
        currentProvince = province;
        timerButton.Clicked += OnTimerClicked;
        if (!province.RemainingTime.IsOver())
            secondsTimer = GameClock.OneSecondCall(UpdateTimer);
        UpdateView();
    }

    /// <summary>Stops the countdown and the animations, and removes the click handler of the button.</summary>
    public void UnsubscribeSignals()
    {
        timerButton.RemoveAllListeners();
        normalAnimation.Stop();
        finalAnimation.Stop();
        // This also stops a waiting Finish, so the callback of an animation that is cut off does
        // not run.
        StopAllRoutines();
        RemoveTimer();
    }

    public void PlayProvinceCompletedAnimation(int provinceLevel, Action animationFinishedCallback)
    {
        var animation = provinceLevel == TournamentProvince.MaxLevel ? finalAnimation : normalAnimation;
        animation.Position = 0;
        animation.Play();
        // Shows the stars for the province's level. It has to run before PlayStar, which lowers
        // the count by one so that the newest star can appear with its animation.
        UpdateView();
        StartRoutine(PlayStar(provinceLevel));
        StartRoutine(Finish(animation.Duration, animationFinishedCallback));
    }

    protected override void OnDestroy()
    {
        // GameClock holds the call, so it would go on calling UpdateTimer after this object is
        // gone.
        RemoveTimer();
        base.OnDestroy();
    }

    private static IEnumerator Finish(float seconds, Action callback)
    {
        yield return new WaitForSeconds(seconds);
        callback();
    }

    /// <summary>
    /// For level 3, this shows 2 stars, waits for starAnimationDelay and passes 2 to Play. The wait
    /// is left out if the level is higher than the number of stars.
    /// </summary>
    private IEnumerator PlayStar(int level)
    {
        stars.Show(level - 1);
        if (stars.Count >= level)
            yield return new WaitForSeconds(starAnimationDelay);
        stars.Play(level - 1);
    }

    private void UpdateView()
    {
        if (currentProvince is not { } province)
            return;
        timerButton.Node.SetActive(!province.IsFinishedAtMaxLevel);
        checkmark.SetActive(province.IsFinishedAtMaxLevel);
        provinceNumber.Text = province.Number.ToString(CultureInfo.CurrentCulture);
        stars.Show(province.Level);
        UpdateTimer();
    }

    private void UpdateTimer()
    {
        var province = currentProvince!;
        // The countdown removes itself on the first tick after the time is over, and the same tick
        // changes the text to "open".
        if (province.RemainingTime.IsOver())
            RemoveTimer();
        timerText.Text = province.RemainingTime.IsOver()
            ? this._("open")
            : TimeFormatting.GetRunningTimeDisplay(province.RemainingTime.GetRemainingWholeSeconds());
        timerText.Node.SetActive(!province.IsFinishedAtMaxLevel);
    }

    private void OnTimerClicked()
    {
        if (currentProvince!.CanEnter)
            enterProvince.Fire(currentProvince);
        else
            openDialog.Execute(DialogConstants.WorldMapTournamentProgress, currentProvince);
    }

    private void RemoveTimer()
    {
        // secondsTimer is null here if no countdown is running, as in the first Setup.
        GameClock.RemoveDelayedCall(secondsTimer);
        secondsTimer = null;
    }
}
