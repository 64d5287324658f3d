namespace Tessary.Platform.Scenes;

/// <summary>
/// The loading or unloading of a scene. A routine can yield this to wait for the end. After a load, the routine continues before
/// the start hooks of the new scene run.
/// </summary>
public sealed class SceneOperation : Wait
{
    private bool done;

    internal SceneOperation(Func<Scene?> work) => Work = work;

    public override bool IsDone => done;

    /// <summary>The scene that was loaded or unloaded. Null until the operation is done, or if there was no such scene.</summary>
    public Scene? Scene { get; private set; }

    internal Func<Scene?> Work { get; }

    internal void Finish(Scene? scene)
    {
        Scene = scene;
        done = true;
    }
}
