using System.Globalization;
using System.Reflection;

namespace Tessary.Client.Tests;

/// <summary>
/// Implements any interface for a test. Records calls without a result as "Method(arguments)". Other calls return what the test
/// has set with <see cref="Answer(string, object?)"/>, or else zero, false, null or something empty.
/// </summary>
public class Actor : DispatchProxy
{
    private readonly Dictionary<string, Func<object?[], object?>> answers = [];
    private List<string> calls = null!;
    private object neutral = null!;

    /// <param name="calls">The list of recorded calls. Several actors can share it, to show the order of their calls.</param>
    public static Actor Of<T>(List<string>? calls = null) where T : class
    {
        var actor = (Actor)(object)Create<T, Actor>();
        (actor.calls, actor.neutral) = (calls ?? [], StandIns.Of<T>());
        return actor;
    }

    /// <summary>
    /// Makes an actor that the container injects everywhere in place of the real object, even into classes with a binding of
    /// their own.
    /// </summary>
    public static Actor Bind<T>(Container container, List<string>? calls = null) where T : class
    {
        var actor = Of<T>(calls);
        container.Bind<T>().ToInstance(actor.As<T>());
        container.Bind<T>().ToInstance(actor.As<T>()).OnlyFor<object>();
        return actor;
    }

    public T As<T>() => (T)(object)this;

    /// <param name="member">A method's or a property's name.</param>
    public Actor Answer(string member, Func<object?[], object?> answer)
    {
        answers[member] = answer;
        return this;
    }

    public Actor Answer(string member, object? value) => Answer(member, _ => value);

    protected override object? Invoke(MethodInfo? method, object?[]? arguments)
    {
        var name = method!.Name.StartsWith("get_", StringComparison.Ordinal) ? method.Name[4..] : method.Name;
        var values = arguments!.Select(value => Convert.ToString(value, CultureInfo.InvariantCulture));
        if (method.ReturnType == typeof(void))
            calls.Add($"{name}({string.Join(", ", values)})");
        return answers.TryGetValue(name, out var answer) ? answer(arguments!) : method.Invoke(neutral, arguments);
    }
}
