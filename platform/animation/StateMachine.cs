namespace Tessary.Platform.Animation;

/// <summary>
/// Parameters, states and the transitions between them: the file <c>animations/path.xml</c>, whose root is an <c>Animator</c>.
/// The format is described in the content folder's README.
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

    /// <summary>One for each state.</summary>
    public IReadOnlyList<Clip> Clips { get; }

    internal Parameter[] Parameters { get; }

    /// <summary>At least one. The machine starts in the first state.</summary>
    internal State[] States { get; }

    public static StateMachine? Load(AssetLibrary library, string path) =>
        ClipReader.Root(library, path, "Animator") is { } root ? new StateMachineReader(library, root).Read(path) : null;

    /// <summary>A machine that does nothing but play the clip.</summary>
    public static StateMachine Of(Clip clip) => new(clip.Name, [], [new State(clip.Name, clip, 1, -1, [], [])]);

    public Clip? FindClip(string name) => Clips.FirstOrDefault(clip => clip.Name == name);

    /// <summary>Values of all kinds are kept as numbers; a set trigger and a true flag are 1.</summary>
    internal sealed record Parameter(AnimatorKey Key, bool IsTrigger, double Default);

    /// <summary><c>StartParameter</c> is the index of the parameter that holds the fraction to start from, or -1.</summary>
    internal sealed record State(
        AnimatorKey Key, Clip Clip, float Speed, int StartParameter, Transition[] Transitions, ValueMaker[] Behaviours);

    /// <summary><c>Exit</c> is the fraction of the clip that must have played.</summary>
    internal sealed record Transition(int To, float Exit, Condition[] Conditions);

    /// <summary>
    /// Compares a parameter with a value. <c>Sign</c> is the result that meets the condition: -1 for less, 0 for equal, 1 for
    /// greater. <c>IsNegated</c> inverts the condition.
    /// </summary>
    internal readonly record struct Condition(int Parameter, int Sign, double Value, bool IsNegated)
    {
        public bool HoldsFor(double[] values) => values[Parameter].CompareTo(Value) == Sign != IsNegated;
    }
}
