namespace Tessary.Platform.Animation;

/// <summary>
/// Runs a <see cref="StateMachine"/>. It takes at most one transition a frame, so code that looks every frame sees every state it
/// passes through. Disabled it holds still; when its node is deactivated, state and parameters start afresh.
/// </summary>
public sealed partial class Animator : ClipPlayer
{
    private StateBehaviour[][] behaviours = [];
    private StateBehaviour[] entered = [];
    private int current;
    private bool isEntering;

    /// <summary>Setting the machine starts it afresh. Without a machine the animator does nothing, and reports nothing.</summary>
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

    /// <summary>Go on where it was, with the same parameters, after its node was inactive.</summary>
    public bool KeepStateWhileInactive { get; set; }

    /// <summary>The name of the running state; empty without a machine.</summary>
    public string StateName => State?.Key.ToString() ?? "";

    /// <summary>How much of the state's clip has played: 1 at its end, and counting on. A state without length is at 1.</summary>
    public float NormalizedTime =>
        Playing is { Length: > 0 } clip ? Math.Max((float)(Played / clip.Length), HasReachedEnd ? 1 : 0) : 1;

    private StateMachine.State? State => Machine?.States[current];

    /// <summary>A number that stands for the name, the same in every run.</summary>
    public static int Hash(string name)
    {
        var hash = 2166136261;
        foreach (var character in name)
            hash = (hash ^ character) * 16777619;
        return (int)hash;
    }

    public bool IsIn(AnimatorKey state) => State?.Key.Hash == state.Hash;

    /// <summary>
    /// Leaps to a fraction of a state. It is the running one at once; pose, events and behaviours follow in the next step.
    /// </summary>
    public void Play(AnimatorKey state, float normalizedTime = 0)
    {
        if (IndexOfState(state) is >= 0 and var index)
            SwitchTo(index, normalizedTime);
        else
            WarnOfUnknown("state", state);
    }

    /// <summary>Goes back to the first state and the parameters' defaults, without leaving the running state properly.</summary>
    public void Reset()
    {
        values = Array.ConvertAll(Machine?.Parameters ?? [], parameter => parameter.Default);
        entered = [];
        SwitchTo(0);
    }

    // The first pose is shown at once, so that a node switched on late in a frame is not drawn without it.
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
        var cues = Cues;
        for (var i = 0; i < entered.Length && !isNew && !hasSwitched && cues == Cues; i++)
            entered[i].OnUpdate(this);
        if (!hasSwitched && !isNew && cues == Cues && TryTransition())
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

    // Enters the state that was switched to, if any. False if a behaviour or an event at its start has switched to another.
    private bool Enter()
    {
        if (!isEntering)
            return true;
        var cues = Cues;
        var left = entered;
        isEntering = false;
        entered = behaviours[current];
        foreach (var behaviour in left)
            behaviour.OnExit(this);
        for (var i = 0; i < entered.Length && cues == Cues; i++)
            entered[i].OnEnter(this);
        return cues == Cues && Run(0);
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
