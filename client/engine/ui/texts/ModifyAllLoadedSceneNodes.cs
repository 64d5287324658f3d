/*
 * Register looks for an existing worker, or else creates one and starts its routine, and then adds
 * the action to it. The routine hands over root nodes only, and the same ones again on each pass,
 * so an action must visit the children itself and cope with repetition.
 */
namespace Tessary.Client.Engine.Ui.Texts;

/// <summary>A debugging tool. Twice a second, it passes the root nodes of all scenes to the registered actions.</summary>
public sealed class ModifyAllLoadedSceneNodes : Component
{
    private Action<Node>? OnSceneNodeFoundActions { get; set; }

    /// <summary>Adds an action. Only allowed if <see cref="BuildDefines.IsUIDebugFormattingModeActive"/> is true.</summary>
    public static void Register(Action<Node> action)
    {
        if (!BuildDefines.IsUIDebugFormattingModeActive)
        {
            ErrorTracking.RecordException(
                "UseOfModifyAllLoadedSceneNodesInvalid",
                "Please check you only register when enabled define: IsUIDebugFormattingModeActive");
            return;
        }

        var worker = Stage.Current.Scenes.FindAll<ModifyAllLoadedSceneNodes>().FirstOrDefault();
        if (worker is null)
        {
            worker = new Node("TextConverter").Add<ModifyAllLoadedSceneNodes>();
            // Keeps the worker, and the actions registered on it, when the scene changes.
            worker.Node.KeepAcrossScenes();
            worker.Begin();
        }

        worker.OnSceneNodeFoundActions += action;
    }

    public void Begin() => StartRoutine(ProcessAllScenes());

    private IEnumerator ProcessAllScenes()
    {
        var pause = new WaitForSeconds(0.5f);
        while (true)
        {
            // Waits before the first pass too, so the action that Register adds after Begin is
            // there in time.
            yield return pause;
            // The persistent scene is appended to the loaded ones. ToList takes a snapshot, so
            // that an action may load or unload scenes during the loop.
            foreach (var scene in Stage.Scenes.Loaded.Append(Stage.Scenes.Persistent).ToList())
                ProcessScene(scene);
        }
    }

    private void ProcessScene(Scene scene)
    {
        // Copied for the same reason: an action may add or remove root nodes.
        foreach (var root in scene.Roots.ToList())
            OnSceneNodeFoundActions?.Invoke(root);
    }
}
