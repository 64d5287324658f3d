namespace Tessary.Platform.Animation;

/// <summary>
/// Runs a <see cref="StateMachine"/>. The animator takes at most one transition per frame, so code that checks the state in every
/// frame sees every state. A disabled animator stands still. When its node is deactivated, state and parameters are reset, unless
/// <see cref="KeepStateWhileInactive"/> is set.
/// </summary>
public sealed partial class Animator : ClipPlayer
{
    private StateBehaviour[][] behaviours = [];
    private StateBehaviour[] entered = [];
    private int current;
    private bool isEntering;

    /// <summary>The state machine to run. Setting it resets all parameters and begins with the first state.</summary>
    public StateMachine? Machine
    {
        get;
        set
        {
            field = value;
            behaviours = Array.ConvertAll(
                value?.States ?? [], state => Array.ConvertAll(state.Behaviours, make => (StateBehaviour)make(null)!));
            Reset();
        }
    }

    /// <summary>Whether the animator keeps its state and parameters while its node is inactive.</summary>
    public bool KeepStateWhileInactive { get; set; }

    /// <summary>The name of the running state; empty without a machine.</summary>
    public string StateName => State?.Key.ToString() ?? "";

    /// <summary>
    /// How much of the state's clip has played: 1 at the clip's end, and more afterwards. Always 1 for a clip without length.
    /// </summary>
    public float NormalizedTime =>
        Playing is { Length: > 0 } clip ? Math.Max((float)(Played / clip.Length), HasReachedEnd ? 1 : 0) : 1;

    private StateMachine.State? State => Machine?.States[current];

    /// <summary>The hash code of a name. The same name has the same hash code each time the program runs.</summary>
    public static int Hash(string name)
    {
        var hash = 2166136261;
        foreach (var character in name)
            hash = (hash ^ character) * 16777619;
        return (int)hash;
    }

    public bool IsIn(AnimatorKey state) => State?.Key.Hash == state.Hash;

    /// <summary>
    /// Switches to a state immediately. The state's clip starts at <paramref name="normalizedTime"/>: 0 is its beginning and 1
    /// its end. The new pose shows when the animator next advances.
    /// </summary>
    public void Play(AnimatorKey state, float normalizedTime = 0)
    {
        if (IndexOfState(state) is >= 0 and var index)
            SwitchTo(index, normalizedTime);
        else
            WarnOfUnknown("state", state);
    }

    /// <summary>
    /// Returns to the first state and resets all parameters, without calling <see cref="StateBehaviour.OnExit"/>.
    /// </summary>
    public void Reset()
    {
        values = Array.ConvertAll(Machine?.Parameters ?? [], parameter => parameter.Default);
        entered = [];
        SwitchTo(0);
    }

    // Shows the current pose immediately. Otherwise a node that is activated late in a frame would be drawn without this pose.
    protected override void OnEnable()
    {
        base.OnEnable();
        Pose();
    }

    protected override void OnDisable()
    {
        if (!Node.IsActiveInHierarchy && !KeepStateWhileInactive)
            Reset();
    }

    private protected override void Step(float seconds)
    {
        var isNew = isEntering;
        if (Machine is null || !Enter())
            return;
        var hasSwitched = TryTransition();
        if (!Enter() || !Run(seconds * State!.Speed))
            return;
        var cues = CueCount;
        for (var i = 0; i < entered.Length && !isNew && !hasSwitched && cues == CueCount; i++)
            entered[i].OnUpdate(this);
        if (!hasSwitched && !isNew && cues == CueCount && TryTransition())
            Enter();
    }

    private int IndexOfState(AnimatorKey state)
    {
        var index = (Machine?.States.Length ?? 0) - 1;
        while (index >= 0 && Machine!.States[index].Key.Hash != state.Hash)
            index--;
        return index;
    }

    private void SwitchTo(int index, float? fraction = null)
    {
        current = index;
        isEntering = true;
        var start = fraction ?? (State is { StartParameter: >= 0 and var parameter } ? values[parameter] : 0);
        Cue(State?.Clip, State?.Clip.Loops ?? false, Math.Max(start, 0) * (State?.Clip.Length ?? 0));
    }

    // Enters the state that `SwitchTo` chose, unless that has already happened. False if a behaviour or an event has switched to
    // another state meanwhile.
    private bool Enter()
    {
        if (!isEntering)
            return true;
        var cues = CueCount;
        var left = entered;
        isEntering = false;
        entered = behaviours[current];
        foreach (var behaviour in left)
            behaviour.OnExit(this);
        for (var i = 0; i < entered.Length && cues == CueCount; i++)
            entered[i].OnEnter(this);
        return cues == CueCount && Run(0);
    }

    private bool TryTransition()
    {
        foreach (var transition in State!.Transitions)
        {
            if (!HasPlayed(transition.Exit * Playing!.Length) || !TryMeet(transition.Conditions))
                continue;
            SwitchTo(transition.To);
            return true;
        }

        return false;
    }
}
