/*
 * Turns the markup of an animator into a `StateMachine` in which names have become indices. `Read`
 * converts the parameters first, then the transitions at the root, and passes these on to
 * `ReadState`, which joins them with each state's own. The lists `states` and `declared` are
 * shared by all steps: a position in them is the index stored in transitions and conditions, so
 * the finished arrays must keep their order.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using static Tessary.Platform.Animation.StateMachine;

namespace Tessary.Platform.Animation;

/// <summary>Reads a state machine. A mistake is reported with file and line, and the rest of the machine is still read.</summary>
internal sealed partial class StateMachineReader(AssetLibrary library, Markup root)
{
    private readonly ClipReader clips = new(library);
    private readonly List<Markup> states = [.. root.Children.Where(child => child.Name == "State")];
    private readonly List<Markup> declared =
        [.. root.Children.Where(child => child.Name is "Trigger" or "Bool" or "Int" or "Float")];

    public StateMachine Read(string name)
    {
        if (states.Count == 0)
            throw new FormatException($"{root.Place}: an animator needs a <State>");
        foreach (var stray in root.Children.Where(child => child.Name != "Transition").Except(states).Except(declared))
            stray.Place.Report($"expected Trigger, Bool, Int, Float, State or Transition, not <{stray.Name}>");
        var parameters = declared.ConvertAll(item => new Parameter(NameOf(item), item.Name == "Trigger", DefaultOf(item)));

        // Transitions that are not part of a state apply to all states. They can restart the running state only if they need a
        // trigger. With a flag, they would restart it in every frame.
        var fromAny = TransitionsOf(root);
        // For example, a root transition to state 2 on a flag reaches every state but 2, while the
        // same transition on a trigger reaches state 2 as well.
        return new StateMachine(name, [.. parameters], [.. states.Select((element, index) => ReadState(element,
            fromAny.Where(way =>
                way.To != index || way.Conditions.Any(condition => parameters[condition.Parameter].IsTrigger))))]);
    }

    /// <summary>
    /// The two-character tests come first, because otherwise "&gt;=2" would be read as "&gt;" with
    /// the value "=2".
    /// </summary>
    [GeneratedRegex(@"^(?<not>!)?(?<name>[^<>=!]+?)\s*(?:(?<test>[<>!]=|[<>=])\s*(?<value>\S+))?$")]
    private static partial Regex ConditionPattern();

    /// <summary>
    /// A nameless element is reported but still gets an entry, so the indices of later elements do
    /// not shift.
    /// </summary>
    private static string NameOf(Markup element)
    {
        if (element["name"] is null)
            element.Place.Report($"<{element.Name}> needs a name");
        return element["name"] ?? "";
    }

    /// <summary>
    /// If a name occurs twice, the first element wins.
    /// </summary>
    private static int IndexOf(List<Markup> elements, string? name, string kind) =>
        elements.FindIndex(element => element["name"] == name) is >= 0 and var index
            ? index
            : throw new FormatException($"there is no {kind} \"{name}\"");

    /// <summary>
    /// The work stores its own result as its last step. If it throws, the list or index that it
    /// would have changed stays as it was.
    /// </summary>
    private static void Try(Markup element, string attribute, Action work) =>
        new Setting(attribute, element[attribute] ?? "", element.Place).Try(work);

    private double DefaultOf(Markup parameter) => parameter.Name switch
    {
        "Bool" => clips.Value(parameter, "value", false) ? 1 : 0,
        "Int" => (double)clips.Value(parameter, "value", 0),
        _ => clips.Value(parameter, "value", 0f),
    };

    private State ReadState(Markup element, IEnumerable<Transition> fromAny)
    {
        ClipReader.Allow(element, "name", "clip", "duration", "loop", "speed", "start", "next");
        var name = NameOf(element);
        var start = -1;
        List<Transition> transitions = [.. fromAny, .. TransitionsOf(element)];
        List<ValueMaker> behaviours = [];
        // Shorthand for an unconditional transition at the end of the clip.
        if (element["next"] is { } next)
            Try(element, "next", () => transitions.Add(new Transition(IndexOf(states, next, "state"), 1, [])));
        if (element["start"] is { } parameter)
            Try(element, "start", () => start = IndexOf(declared, parameter, "parameter"));
        foreach (var child in element.Children.Where(child => child.Name is not ("Track" or "Event" or "Transition")))
            Try(child, child.Name, () => behaviours.Add(new ValueReader(library).FromElement(typeof(StateBehaviour), child)));
        var clip = clips.Read(element, element["clip"] ?? name);
        return new State(name, clip, Math.Max(clips.Value(element, "speed", 1f), 0), start, [.. transitions], [.. behaviours]);
    }

    private List<Transition> TransitionsOf(Markup owner)
    {
        List<Transition> transitions = [];
        foreach (var element in owner.Children.Where(child => child.Name == "Transition"))
        {
            ClipReader.Allow(element, "to", "when", "exit");
            var conditions = element["when"]?.Split(',', StringSplitOptions.TrimEntries) ?? [];
            // Without conditions, an exit of 0 would let the state be left at once, so the default
            // is then the clip's end.
            var exit = clips.Value(element, "exit", conditions.Length == 0 ? 1f : 0f);
            // One unreadable condition drops the whole transition. Without that condition, it
            // could be taken too early.
            Try(element, "to", () => transitions.Add(
                new Transition(IndexOf(states, element["to"], "state"), exit, Array.ConvertAll(conditions, ReadCondition))));
        }

        return transitions;
    }

    private Condition ReadCondition(string text)
    {
        if (ConditionPattern().Match(text) is not { Success: true, Groups: var parts })
            throw new FormatException($"\"{text}\" is none of name, !name or a comparison such as name = 2");
        var parameter = IndexOf(declared, parts["name"].Value, "parameter");
        // A Float's default is a widened `float`, and `HoldsFor` compares exactly. Parsed as
        // `double`, 0.1 would not equal the stored 0.1f.
        var value = !parts["value"].Success ? 0
            : declared[parameter].Name == "Float" ? float.Parse(parts["value"].Value, CultureInfo.InvariantCulture)
            : double.Parse(parts["value"].Value, CultureInfo.InvariantCulture);
        // ">=" is stored as "not less": for 2 >= 2 the comparison gives 0, not -1, and the
        // negation makes the condition hold. A bare name becomes "not equal to 0".
        var (sign, negated) = parts["test"].Value switch
        {
            "=" => (0, false),
            "<" => (-1, false),
            ">" => (1, false),
            ">=" => (-1, true),
            "<=" => (1, true),
            _ => (0, true),
        };
        // A leading "!" flips the negation, so "!open" holds when open is 0.
        return new Condition(parameter, sign, value, negated != parts["not"].Success);
    }
}
