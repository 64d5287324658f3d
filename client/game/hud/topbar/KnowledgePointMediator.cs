/*
 * Shows the knowledge points as a number, as rows of progress and as a dial for the next point.
 * Signals about resources, caps and effects lead to Refresh, which redraws everything, while a
 * clock call runs UpdateTimer for the dial alone. Other signals start the animation of the
 * doubling spell and hide or show the whole node.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Progress;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Research.Knowledge;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Tutorial;
using Tessary.Client.Game.WorldMap;
using Tessary.Client.Game.WorldMap.Encounters;
using Tessary.Client.Game.WorldMap.Provinces;

namespace Tessary.Client.Game.Hud.TopBar;

/// <summary>Shows the player's knowledge points, and a dial that fills up until the player gets the next point.</summary>
public sealed class KnowledgePointMediator : SceneObjectWithSignalSubscriber
{
    private static readonly AnimatorKey HasDoubleKP = "hasDoubleKP", CastDoubleKP = "castDoubleKP";

    [Wired] private readonly Text knowledgePoints = null!;
    [Wired] private readonly Button addKnowledgePoints = null!;
    [Wired] private readonly ProgressBar knowledgePointsTimer = null!;
    [Wired] private readonly Node kpFullEffect = null!;
    [Wired] private readonly Animator knowledgePointAnimator = null!;

    [Wired]
    private readonly KnowledgePointProgressMediator singleKnowledgePointProgress = null!, doubleKnowledgePointProgress = null!;

    private IKnowledgePointDataProvider knowledge = null!;
    private ITutorialModelDataProvider tutorial = null!;
    private DelayedCall? ticking;

    protected override void OnDestroy()
    {
        // The clock holds a reference to UpdateTimer, so the call is removed before the object
        // goes away and its views can no longer be used.
        GameClock.RemoveDelayedCall(ticking);
        base.OnDestroy();
    }

    [Inject]
    private void Initialize(
        IKnowledgePointDataProvider knowledge,
        ITutorialModelDataProvider tutorial,
        ResourcesUpdateSignal updated,
        ResourcesUpdateCapSignal capsUpdated,
        EffectsModelUpdatedSignal effectsUpdated,
        DoubleKnowledgePointsCastedSignal doubled,
        OpenDialogCommand openDialog,
        ProvinceScreenReadySignal provinceScreenReady,
        LeaveProvinceSignal provinceLeft,
        IEncountersModelDataProvider encounters)
    {
        this.knowledge = knowledge;
        this.tutorial = tutorial;
        // The list of changed resources is ignored, so any resource update redraws the display.
        Subscribe(updated, _ => Refresh());
        Subscribe(capsUpdated, _ => Refresh());
        Subscribe(effectsUpdated, Refresh);
        Subscribe(doubled, () => knowledgePointAnimator.SetTrigger(CastDoubleKP));
        Subscribe(provinceScreenReady, () =>
        {
            // Hides the display in tournament provinces only. Without a current province the
            // comparison is false and the node stays as it is.
            if (encounters.CurrentProvince?.Group == ProvinceGroup.TOURNAMENTS)
                Node.SetActive(false);
        });
        // Runs on leaving any province, which is harmless if the node was not hidden.
        Subscribe(provinceLeft, _ => Node.SetActive(true));
        addKnowledgePoints.Clicked += () => openDialog.Execute(DialogConstants.KnowledgepointsAdd);
        ticking = GameClock.OneSecondCall(UpdateTimer);
        // Comes last because it reads the providers assigned above; it shows the first values
        // without waiting for a signal.
        Refresh();
    }

    private void Refresh()
    {
        var points = knowledge.CurrentKnowledgePoints;
        var isDouble = knowledge.IsKnowledgePointsBoostSpellActive;
        knowledgePoints.Text = points.AsFormattedAmount();
        knowledgePointAnimator.SetBool(HasDoubleKP, isDouble);
        // Just one of the two displays is active, and only that one receives the points. The other
        // may hold old values until a later Refresh switches to it.
        singleKnowledgePointProgress.Node.SetActive(!isDouble);
        doubleKnowledgePointProgress.Node.SetActive(isDouble);
        (isDouble ? doubleKnowledgePointProgress : singleKnowledgePointProgress).SetProgress(points);
        kpFullEffect.SetActive(knowledge.IsMaximumReached);
        // Keeps the dial in line with the new points at once instead of at the next clock call.
        UpdateTimer();
    }

    /// <summary>
    /// The dial shows the time already passed, not the time left: with 3600 seconds for a point and
    /// 900 to go, it stands at 2700 of 3600. At the maximum it is full. During the tutorial it
    /// stands still at 0 of 1, unless the maximum is reached. A negative remaining time counts as
    /// 0, so the value does not exceed the whole.
    /// </summary>
    private void UpdateTimer()
    {
        var standsStill = tutorial.IsTutorialCurrentlyActive;
        var whole = standsStill ? 1 : knowledge.GetFullKnowledgePointGenerationTimeInSeconds();
        knowledgePointsTimer.MaxValue = whole;
        knowledgePointsTimer.Value = knowledge.IsMaximumReached ? whole
            : standsStill ? 0
            : whole - Math.Max(knowledge.GetTimeUntilNextKnowledgePointInSeconds(), 0);
    }
}
