using System.Collections.Concurrent;
using System.Reflection;

namespace Tessary.World.Game;

/// <summary>The name under which a class is saved. It must stay the same when the class is renamed.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
internal sealed class SavedAsAttribute(string name) : Attribute
{
    private static readonly ConcurrentDictionary<Type, string> Names = [];

    public string Name => name;

    public static string NameOf(Type type) => Names.GetOrAdd(type, static type =>
        type.GetCustomAttribute<SavedAsAttribute>()?.Name ?? throw new InvalidOperationException(
            $"What is saved needs a name that stays. Write [SavedAs(\"{type.Name}\")] above {type.Name}."));
}
