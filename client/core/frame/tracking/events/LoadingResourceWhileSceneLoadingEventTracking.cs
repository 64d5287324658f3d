/*
 * Reports a resource loaded during scene loading, with path and scene both separately and
 * combined.
 */
namespace Tessary.Client.Core.Frame.Tracking.Events;

public sealed class LoadingResourceWhileSceneLoadingEventTracking(string sceneName, string resourcePath) : CustomEvent(
    "LoadingResourceWhileSceneLoading",
    ("Path", resourcePath), ("Stack", sceneName), ("Combined", $"{sceneName}: {resourcePath}"));
