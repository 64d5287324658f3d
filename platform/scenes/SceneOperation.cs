namespace Tessary.Platform.Scenes;

/// <summary>A load or unload under way. A routine that yields it goes on before the new scene's start hooks run.</summary>
public sealed class SceneOperation : Wait
{
    private bool done;

    internal SceneOperation(Func<Scene?> work) => Work = work;

    public override bool IsDone => done;

    /// <summary>The scene that was loaded or unloaded, once done; null when there was no such scene.</summary>
    public Scene? Scene { get; private set; }

    internal Func<Scene?> Work { get; }

    internal void Finish(Scene? scene)
    {
        Scene = scene;
        done = true;
    }
}
