namespace Tessary.Platform.Animation;

/// <summary>
/// The states of an animated object, the transitions between them, and the parameters on which the transitions depend. Comes from
/// a file <c>animations/path.xml</c> whose root is an <c>Animator</c>. The format is described in the content folder's README.
/// </summary>
public sealed class StateMachine : IAsset<StateMachine>
{
    internal StateMachine(string name, Parameter[] parameters, State[] states)
    {
        Name = name;
        Parameters = parameters;
        States = states;
        Clips = Array.ConvertAll(states, state => state.Clip);
    }

    public string Name { get; }

    /// <summary>The clips of all states, in the order of the states.</summary>
    public IReadOnlyList<Clip> Clips { get; }

    internal Parameter[] Parameters { get; }

    /// <summary>At least one. The machine starts in the first state.</summary>
    internal State[] States { get; }

    public static StateMachine? Load(AssetLibrary library, string path) =>
        ClipReader.Root(library, path, "Animator") is { } root ? new StateMachineReader(library, root).Read(path) : null;

    public Clip? FindClip(string name) => Clips.FirstOrDefault(clip => clip.Name == name);

    /// <summary>The values of all parameters are stored as numbers. A set trigger and a true flag are 1.</summary>
    internal sealed record Parameter(AnimatorKey Key, bool IsTrigger, double Default);

    /// <summary>
    /// <c>StartParameter</c> is the index of a parameter, or -1. The parameter's value tells where in the clip the state starts,
    /// from 0 for the beginning to 1 for the end. Without a parameter, the state starts at the beginning.
    /// </summary>
    internal sealed record State(
        AnimatorKey Key, Clip Clip, float Speed, int StartParameter, Transition[] Transitions, ValueMaker[] Behaviours);

    /// <summary>
    /// <c>Exit</c> is the part of the clip, from 0 to 1, that must have played before the transition can be taken.
    /// </summary>
    internal sealed record Transition(int To, float Exit, Condition[] Conditions);

    /// <summary>
    /// Compares a parameter with a value. <c>Sign</c> is the result for which the condition holds: -1 for less, 0 for equal, 1
    /// for greater. <c>IsNegated</c> inverts the condition.
    /// </summary>
    internal readonly record struct Condition(int Parameter, int Sign, double Value, bool IsNegated)
    {
        public bool HoldsFor(double[] values) => values[Parameter].CompareTo(Value) == Sign != IsNegated;
    }
}
