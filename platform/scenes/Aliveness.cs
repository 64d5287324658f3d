using System.Diagnostics.CodeAnalysis;

namespace Tessary.Platform.Scenes;

/// <summary>Lets a kept reference treat a destroyed node or component as null.</summary>
public static class Aliveness
{
    /// <summary>Whether there is an object and it has not been destroyed.</summary>
    public static bool IsAlive([NotNullWhen(true)] this SceneObject? target) => target is { IsDestroyed: false };

    /// <summary>The object, or null once it is destroyed; also for components known only by an interface.</summary>
    public static T? OrNull<T>(this T? target) where T : class => target is SceneObject { IsDestroyed: true } ? null : target;
}
