using System.Diagnostics.CodeAnalysis;

namespace Tessary.Platform.Scenes;

/// <summary>Helps to treat destroyed nodes and components as if they were null.</summary>
public static class Aliveness
{
    /// <summary>Whether the object is neither null nor destroyed.</summary>
    public static bool IsAlive([NotNullWhen(true)] this SceneObject? target) => target is { IsDestroyed: false };

    /// <summary>
    /// Returns the object, or null if it was destroyed. Also works for a variable whose type is an interface of a component.
    /// </summary>
    public static T? OrNull<T>(this T? target) where T : class => target is SceneObject { IsDestroyed: true } ? null : target;
}
