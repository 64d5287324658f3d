namespace Tessary.Platform.Animation;

// Setting a parameter that the state machine lacks does nothing, and reading such a parameter gives 0. A warning is logged once
// per name.
public sealed partial class Animator
{
    private double[] values = [];
    private HashSet<int>? warnedOf;

    /// <summary>Sets a trigger. The trigger stays set until the animator takes a transition that needs it.</summary>
    [Callable]
    public void SetTrigger(string name) => Set(name, 1);

    /// <inheritdoc cref="SetTrigger(string)"/>
    public void SetTrigger(AnimatorKey name) => Set(name, 1);

    public void ResetTrigger(AnimatorKey name) => Set(name, 0);

    public void SetBool(AnimatorKey name, bool value) => Set(name, value ? 1 : 0);

    public void SetInt(AnimatorKey name, int value) => Set(name, value);

    public void SetFloat(AnimatorKey name, float value) => Set(name, value);

    /// <summary>The value of a flag, or whether a trigger is set.</summary>
    public bool GetBool(AnimatorKey name) => Get(name) != 0;

    private double Get(AnimatorKey name) => IndexOfParameter(name) is >= 0 and var index ? values[index] : 0;

    private void Set(AnimatorKey name, double value)
    {
        if (IndexOfParameter(name) is >= 0 and var index)
            values[index] = value;
    }

    private int IndexOfParameter(AnimatorKey name)
    {
        for (var i = 0; i < values.Length; i++)
        {
            if (Machine!.Parameters[i].Key.Hash == name.Hash)
                return i;
        }

        WarnOfUnknown("parameter", name);
        return -1;
    }

    private void WarnOfUnknown(string kind, AnimatorKey name)
    {
        if (Machine is not null && (warnedOf ??= []).Add(name.Hash))
            Log.Warning($"The animation \"{Machine.Name}\" of {Node} has no {kind} {name}.");
    }

    // Checks whether all conditions hold. If they do, resets the triggers that were among the conditions.
    private bool TryMeet(StateMachine.Condition[] conditions)
    {
        foreach (var condition in conditions)
        {
            if (!condition.HoldsFor(values))
                return false;
        }

        foreach (var condition in conditions)
        {
            if (Machine!.Parameters[condition.Parameter].IsTrigger)
                values[condition.Parameter] = 0;
        }

        return true;
    }
}
