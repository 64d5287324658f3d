using Tessary.Client.Game.Tutorial.Hud;

namespace Tessary.Client.Game.Tutorial.Steps;

/// <summary>
/// Waits until the game is ready for one action of the player, lets through only what it takes, and ends when it is done. What a
/// step waits for is asked in every frame, so that no event can be missed; and if its target goes away it waits for it anew.
/// </summary>
public abstract class TutorialStep(TutorialHelpers helpers)
{
    /// <summary>How long a step waits until the player can act, without the time in which screens load.</summary>
    private const float PatienceSeconds = 25;

    /// <summary>The most that one frame adds to the time waited, so that a computer's sleep does not count.</summary>
    private const float LongestFrame = 0.25f;

    public TutorialCharacterParameters? Character { get; init; }

    public TutorialArrowParameters? Arrow { get; init; }

    /// <summary>If set, the step waits for that screen.</summary>
    public GameStateId? GameState { get; init; }

    /// <summary>For how many seconds the player looks on before it begins.</summary>
    public float Pause { get; init; }

    /// <summary>A step that is not executed is only reported.</summary>
    public bool ShouldBeExecuted { get; init; } = true;

    public string TrackingName { get; set; } = "";

    protected TutorialHelpers Helpers => helpers;

    /// <summary>Whether the player can act, with everything in its place.</summary>
    protected abstract bool IsReady { get; }

    protected abstract bool IsDone { get; }

    /// <summary>False sends the step back to waiting.</summary>
    protected virtual bool IsTargetThere => true;

    protected virtual bool CanContinueAnywhere => false;

    /// <summary>In screen pixels.</summary>
    protected abstract Vector2 ArrowPosition { get; }

    private bool IsInState => !helpers.IsLoading && (GameState ?? helpers.GameState) == helpers.GameState;

    /// <exception cref="TimeoutException">The action never became possible.</exception>
    public virtual IEnumerator ExecuteStep()
    {
        do
        {
            helpers.BlockAllInput();
            yield return WaitForConditions();
            if (Pause > 0)
                yield return new WaitForSeconds(Pause);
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

    /// <summary>Also ends a step that has been broken off.</summary>
    public virtual void Cleanup()
    {
        helpers.HudMediator.HideCharacter();
        helpers.HudMediator.HideTutorialArrow();
        helpers.BlockAllInput();
    }

    /// <summary>Opens what the player must touch.</summary>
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
