/*
 * Puts a button for the active challenge event into the city and keeps its progress bar up to
 * date. The mediator instantiates the button and calls Setup, which starts the countdown, binds
 * the click and fills the bar. From then on the button follows the medal updates by itself, and
 * destroys its node when the time is up or no milestone can be found.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Progress;
using Tessary.Client.Engine.Ui.Texts;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Events.Challenges;
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Hud.Events;

public sealed class ChallengeEventHUDMediator : AbstractEventHUDMediator
{
    [Wired] private readonly Template buttonTemplate = null!;

    [Inject] private readonly IChallengeEventDataProvider challenge = null!;

    protected override bool ShouldShowHudElement() => challenge.IsEventActive();

    protected override Node? CreateHudElement(Node container)
    {
        var button = Container.Instantiate<ChallengeEventButtonMediator>(buttonTemplate, container);
        // The base class gets here only after IsEventActive has returned true, so an active event
        // is expected.
        button.Setup(challenge.GetActiveEvent()!);
        return button.Node;
    }
}

/// <summary>
/// Opens the challenge event. The button shows in turn the remaining time and the progress towards the next milestone.
/// </summary>
public sealed class ChallengeEventButtonMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Button button = null!;
    [Wired] private readonly CountDownText countdown = null!;
    [Wired] private readonly CanvasGroupFadeHelper fadeHelper = null!;
    [Wired] private readonly ProgressBar progressBar = null!;
    [Wired] private readonly SequencePlayer collectEffect = null!;
    [Wired] private readonly TextTooltip titleTooltip = null!;
    [Wired] private readonly float valueChangeDuration = 1;

    [Inject] private readonly IChallengeEventDataProvider challenge = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    public void Setup(ISeasonalEvent seasonalEvent)
    {
        countdown.StartTimer(seasonalEvent.RemainingTime, doesTextColorChange: true, () => Node.Destroy());
        fadeHelper.StartAlternatingFade();
        titleTooltip.SetParam(seasonalEvent.Name);
        button.RemoveAllListeners();
        button.Clicked += () => openDialog.Execute(DialogConstants.ChallengeEventOverview);
        UpdateBar();
    }

    [Inject]
    private void Listen(ResourcesUpdateSignal resourcesUpdated) => Subscribe(resourcesUpdated, types =>
    {
        if (types.Contains(ResourceType.CHALLENGE_EVENT_MEDALS) && challenge.IsEventActive())
            UpdateBar();
    });

    private void UpdateBar()
    {
        // Once no next milestone is left, the bar falls back to the last one.
        if ((challenge.GetNextMilestone() ?? challenge.GetLastMilestone()) is not { } target)
        {
            ErrorTracking.RecordException("NextMilestoneNotAvailable", "Could not retrieve the next milestone to show");
            Node.Destroy();
            return;
        }

        var medals = challenge.GetCurrentMedalAmount();
        // The bar spans the stretch between two milestones: with 100 earned, 250 next and 160
        // medals it runs from 100 to 250 and stands at 40%. If the target is itself the highest
        // earned milestone, both ends would be equal, so the bar starts from 0 instead.
        progressBar.MinValue = target == challenge.GetHighestEarnedMilestone()
            ? 0 : challenge.GetHighestEarnedMilestone()?.EffortNeeded ?? 0;
        progressBar.MaxValue = target.EffortNeeded;
        // Compares with the value the bar shows now, so once the bar has settled, an update with
        // unchanged medals plays no effect.
        if (medals != (int)progressBar.Value)
            collectEffect.Play();
        // Stops a tween still running from an earlier update, which would otherwise compete for
        // the bar's value.
        progressBar.KillTweens();
        progressBar.TweenValue(medals, valueChangeDuration);
    }
}
