namespace Tessary.Client.Engine.Animation;

public sealed class AnimatorManager : AbstractManager<Animator>
{
    private readonly Dictionary<string, Routine> runningDelayRoutines = [];

    /// <summary>Lets all animators of the set continue from their present state.</summary>
    public void PlayAll(string setName)
    {
        foreach (var animator in EntriesOf(setName))
            animator.Enabled = true;
    }

    public void PlayAllFromState(string setName, string state)
    {
        foreach (var animator in EntriesOf(setName))
            Play(animator, state);
    }

    /// <summary>
    /// Starts the animators of the set one after another, <paramref name="delay"/> seconds apart. If an earlier call is still
    /// starting animators of the same set, that call stops.
    /// </summary>
    public void PlayAllFromStateWithDelays(string setName, string state, float delay)
    {
        if (GetSet(setName) is not { } set)
            return;
        runningDelayRoutines.GetValueOrDefault(setName)?.Stop();
        runningDelayRoutines[setName] = StartRoutine(PlayInTurn(set.Entries, state, delay));
    }

    public void TriggerAll(string setName, string trigger)
    {
        foreach (var animator in EntriesOf(setName))
            animator.SetTrigger(trigger);
    }

    public void ChangePlaybackSpeed(string setName, float speed)
    {
        foreach (var animator in EntriesOf(setName))
            animator.Speed = speed;
    }

    private static void Play(Animator animator, string state)
    {
        animator.Enabled = true;
        animator.Play(state);
    }

    private static IEnumerator PlayInTurn(List<Animator> animators, string state, float delay)
    {
        foreach (var animator in animators)
        {
            Play(animator, state);
            yield return new WaitForSeconds(delay);
        }
    }
}
