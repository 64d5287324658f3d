/*
 * Runs the tutorial as two nested coroutines: Run loads the HUD scene and builds the chain, and
 * RunSteps executes the steps one after another. Because the steps have their own routine, Run can
 * read an exception from its Failure, clean up and still complete the tutorial. End is the shared
 * teardown for a finished run and for Invalidate. The fake backend is active from the start until
 * completion is sent, and a saved flag marks that request as unconfirmed until the response
 * arrives.
 */
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Frame.ServerLog;
using Tessary.Client.Engine.Device;
using Tessary.Client.Engine.Ui.Masks;
using Tessary.Client.Game.Tutorial.Backend;
using Tessary.Client.Game.Tutorial.Hud;
using Tessary.Client.Game.Tutorial.Steps;

namespace Tessary.Client.Game.Tutorial;

/// <summary>Runs the tutorial for a new player. If a step fails, the tutorial ends early, and the normal game begins.</summary>
public sealed class TutorialController(
    Container container,
    IScreenMask screenMask,
    TutorialFinishedSignal.Trigger finished,
    TutorialStartedSignal.Trigger started,
    ActivateFakeBackendCommand activateFakeBackend,
    DeactivateFakeBackendCommand deactivateFakeBackend,
    TrackTutorialStepCommand trackStep,
    SceneLoadedSignal sceneLoaded,
    ITutorialModelDataProvider tutorial,
    ITutorialModelSetter tutorialSetter) : QuorController
{
    private const string HudScene = "Tutorial_HUD";

    /// <summary>
    /// With no silent retries, a failed request leads straight to the retry popup.
    /// </summary>
    private static readonly BaseBackendRequestSettings CompleteSettings =
        new(numberOfSilentRetries: 0, shouldShowLoadingBlocker: true, shouldShowRetryPopup: true);

    private TutorialHelpers? helpers;
    /// <summary>
    /// A non-null run also tells Invalidate that End is still due.
    /// </summary>
    private Routine? run, steps;
    private TutorialStep? currentStep;

    public void StartTutorial()
    {
        if (tutorial.IsTutorialCurrentlyActive)
        {
            Log.Warning("[TUTORIAL] Already started, StartTutorial shouldn't be called again");
            return;
        }

        Log.Info("[TUTORIAL] Started");
        // Set first, so that a second call returns early and ShouldStartTutorial turns false.
        tutorialSetter.SetIsTutorialCurrentlyActive(true);
        activateFakeBackend.Execute();
        started.Fire();
        Subscribe(sceneLoaded, OnSceneLoaded);
        run = CoroutineService.StartCoroutine(Run());
    }

    public void SendCompleteTutorialRequest()
    {
        // Must precede the sending, so that the fake backend no longer stands in for the server.
        deactivateFakeBackend.Execute();
        // Saved before sending: if the game closes before the response,
        // ShouldResendTutorialFinished can still report the open request at the next login.
        tutorialSetter.HasRecentlyFinishedTutorial = true;
        MessageBus.SendBackendMessage(CompleteSettings, new RequestTutorialServiceComplete());
    }

    protected override void SubscribeToBus() => Subscribe<ResponseTutorialServiceComplete>(_ =>
    {
        tutorialSetter.HasReceivedTutorialFinish = true;
        tutorialSetter.HasRecentlyFinishedTutorial = false;
    });

    protected override void Invalidate()
    {
        run?.Stop();
        steps?.Stop();
        // A stopped Run never reaches its own End. After a normal finish run is null, so the
        // teardown is not repeated.
        if (run is not null)
            End();
        deactivateFakeBackend.Execute();
    }

    private IEnumerator Run()
    {
        yield return SceneLoadUtil.LoadSceneIfMissing(HudScene);
        var chain = container.Create<TutorialChain>();
        helpers = container.Create<TutorialHelpers>(Stage.Current.Scenes.FindAll<TutorialHUDMediator>().First());
        steps = CoroutineService.StartCoroutine(RunSteps(chain.Create(helpers)));
        yield return steps;
        if (steps.Failure is { } failure)
        {
            ErrorTracking.RecordException("TutorialBrokenOff", $"The tutorial ended at {currentStep?.TrackingName}", failure);
            currentStep?.Cleanup();
            // Skipped if the server has already confirmed the end, for example when a step fails
            // after completion.
            if (!tutorial.HasReceivedTutorialFinish)
                yield return chain.CreateCompletion().ExecuteStep();
        }

        // Comes before the signal, so that listeners find the input released and the tutorial
        // inactive.
        End();
        finished.Fire();
    }

    private IEnumerator RunSteps(IEnumerable<TutorialStep> chain)
    {
        foreach (var step in chain)
        {
            currentStep = step;
            if (step.ShouldBeExecuted)
            {
                Log.Info($"[TUTORIAL] {step.TrackingName}");
                yield return step.ExecuteStep();
            }

            // Skipped steps are tracked too, but a step that throws is not.
            trackStep.Execute(step.TrackingName);
        }
    }

    private void OnSceneLoaded(Scene scene, SceneLoadMode mode) => screenMask.UpdateInputRestriction();

    private void End()
    {
        // Null if the run was stopped before the HUD scene had loaded.
        helpers?.ReleaseAllInput();
        helpers = null;
        currentStep = null;
        run = null;
        steps = null;
        Unsubscribe(sceneLoaded, OnSceneLoaded);
        SceneLoadUtil.UnloadSceneIfLoadedWithoutYield(HudScene);
        tutorialSetter.SetIsTutorialCurrentlyActive(false);
    }
}
