namespace Tessary.Platform.Scenes;

/// <summary>The base class of nodes and components. They belong to a stage and can be destroyed.</summary>
public abstract class SceneObject
{
    private protected SceneObject()
    {
    }

    /// <summary>The stage that the node or component belongs to.</summary>
    public Stage Stage { get; internal set; } = null!;

    /// <summary>Whether the node or component was destroyed. Searches no longer find it, and its hooks no longer run.</summary>
    public bool IsDestroyed { get; private protected set; }

    /// <summary>
    /// Destroys the node or component after the next late updates, but not before the delay in seconds is over.
    /// </summary>
    public void Destroy(float delay = 0)
    {
        if (!IsDestroyed)
            Stage.Hooks.DestroyAt(this, Stage.Time.Elapsed + delay);
    }

    /// <summary>Destroys the node or component immediately. A second call does nothing.</summary>
    public abstract void DestroyNow();
}
