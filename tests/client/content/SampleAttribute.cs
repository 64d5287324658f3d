using System.Reflection;

namespace Tessary.Client.Tests.Content;

/// <summary>
/// Marks a static method that returns an example of a window's parameter, so that tests can open the window. A method without a
/// result fills the models from which templates read. Both kinds may take a <see cref="TestClient"/>.
/// </summary>
/// <param name="windows">The names of the windows that the example is for. By default, it is for all windows.</param>
[AttributeUsage(AttributeTargets.Method)]
public sealed class SampleAttribute(params string[] windows) : Attribute
{
    private static readonly List<(MethodInfo Method, string[] Windows)> All = [
        .. from type in typeof(SampleAttribute).Assembly.GetTypes()
           from method in type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)
           let sample = method.GetCustomAttribute<SampleAttribute>()
           where sample is not null
           select (method, sample.Windows),
    ];

    public string[] Windows => windows;

    /// <summary>Fills the models, except those that only certain windows read.</summary>
    public static void Prepare(TestClient client) => Prepare(client, windows => windows is []);

    /// <summary>Fills the models that only this window reads.</summary>
    public static void Prepare(TestClient client, string window) => Prepare(client, windows => windows.Contains(window));

    /// <summary>Returns the example for this window, or else any example of this type.</summary>
    public static object Make(Type type, string window, TestClient client)
    {
        var fitting = All.Where(sample => type.IsAssignableFrom(sample.Method.ReturnType)).ToList();
        var method = fitting.Find(sample => sample.Windows.Contains(window)).Method
            ?? fitting.Find(sample => sample.Windows is []).Method
            ?? throw new InvalidOperationException(
                $"{window} is opened with a {type.Name}: add a [Sample] to its feature's tests.");
        return Invoke(method, client)!;
    }

    private static void Prepare(TestClient client, Predicate<string[]> isFor)
    {
        foreach (var (method, windows) in All.Where(sample => sample.Method.ReturnType == typeof(void)))
        {
            if (isFor(windows))
                Invoke(method, client);
        }
    }

    private static object? Invoke(MethodInfo method, TestClient client) =>
        method.Invoke(null, method.GetParameters() is [] ? [] : [client]);
}
