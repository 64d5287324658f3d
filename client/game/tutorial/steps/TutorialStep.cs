using Tessary.Client.Game.Tutorial.Hud;

namespace Tessary.Client.Game.Tutorial.Steps;

/// <summary>One action that the player must do in the tutorial. All other input is blocked until the action is done.</summary>
public abstract class TutorialStep(TutorialHelpers helpers)
{
    /// <summary>How long the step waits for the game to be ready before it fails.</summary>
    private const float PatienceSeconds = 25;

    /// <summary>
    /// The most seconds that one frame can add to the waiting time. A frame can last for hours if the computer sleeps.
    /// </summary>
    private const float LongestFrame = 0.25f;

    public TutorialCharacterParameters? Character { get; init; }

    public TutorialArrowParameters? Arrow { get; init; }

    /// <summary>The screen that must be open before the step begins. If null, any screen will do.</summary>
    public GameStateId? GameState { get; init; }

    /// <summary>If false, the player does not see the step. It is only logged on the server.</summary>
    public bool ShouldBeExecuted { get; init; } = true;

    public string TrackingName { get; set; } = "";

    protected TutorialHelpers Helpers => helpers;

    /// <summary>Whether everything is ready for the player's action.</summary>
    protected abstract bool IsReady { get; }

    protected abstract bool IsDone { get; }

    /// <summary>If false, the step starts again and waits until the game is ready.</summary>
    protected virtual bool IsTargetThere => true;

    protected virtual bool CanContinueAnywhere => false;

    /// <summary>The position at which the arrow points, in screen pixels.</summary>
    protected abstract Vector2 ArrowPosition { get; }

    private bool IsInState => !helpers.IsLoading && (GameState ?? helpers.GameState) == helpers.GameState;

    /// <exception cref="TimeoutException">The game was not ready for the player's action in time.</exception>
    public virtual IEnumerator ExecuteStep()
    {
        do
        {
            helpers.BlockAllInput();
            yield return WaitForConditions();
            PrepareForUserInteraction();
            if (Character is not null)
                helpers.HudMediator.ShowCharacter(Character, CanContinueAnywhere);
            if (Arrow is not null)
                helpers.HudMediator.ShowTutorialArrow(() => ArrowPosition, Arrow);
            while (!IsDone && IsTargetThere)
            {
                WhileWaitingForPlayer();
                yield return null;
            }

            Cleanup();
        }
        while (!IsDone);
    }

    /// <summary>Hides the hints and blocks all input. Also called for a step that has failed.</summary>
    public virtual void Cleanup()
    {
        helpers.HudMediator.HideCharacter();
        helpers.HudMediator.HideTutorialArrow();
        helpers.BlockAllInput();
    }

    /// <summary>Allows the input that the player needs for the action, and highlights the target.</summary>
    protected abstract void PrepareForUserInteraction();

    protected virtual void WhileWaitingForPlayer()
    {
    }

    protected virtual void WhileWaitingForConditions()
    {
    }

    private IEnumerator WaitForConditions()
    {
        for (var waited = 0f; !IsInState || !IsReady; waited += helpers.IsLoading
            ? 0 : Math.Min(Stage.Current.Time.Delta, LongestFrame))
        {
            if (waited > PatienceSeconds)
                throw new TimeoutException($"The tutorial waited in vain for {TrackingName}.");
            if (IsInState)
                WhileWaitingForConditions();
            yield return null;
        }
    }
}
