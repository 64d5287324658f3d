namespace Tessary.Platform.Scenes;

/// <summary>What nodes and components share: they live on a stage until they are destroyed.</summary>
public abstract class SceneObject
{
    private protected SceneObject()
    {
    }

    /// <summary>The stage this was made on.</summary>
    public Stage Stage { get; internal set; } = null!;

    /// <summary>Once destroyed, no lookup finds it and no hook reaches it. See also <see cref="Aliveness.IsAlive"/>.</summary>
    public bool IsDestroyed { get; private protected set; }

    /// <summary>
    /// Destroys it after the late updates of this frame, or of the first frame after the delay; always before layout.
    /// </summary>
    public void Destroy(float delay = 0)
    {
        if (!IsDestroyed)
            Stage.Hooks.DestroyAt(this, Stage.Time.Elapsed + delay);
    }

    /// <summary>Destroys it before returning. Destroying twice does nothing.</summary>
    public abstract void DestroyNow();
}
