namespace Tessary.Client.Core.Frame.Scenes;

/// <summary>Loads scenes without injecting their components. Features use <see cref="SceneLoadUtil"/> instead.</summary>
public static class SceneManager
{
    /// <summary>Replaces all loaded scenes at the beginning of the next frame.</summary>
    public static void LoadScene(string name)
    {
        ErrorTracking.Log("Load: " + name);
        Stage.Current.Scenes.Load(name);
    }

    public static SceneOperation LoadSceneAsync(string name, SceneLoadMode mode)
    {
        ErrorTracking.Log("LoadAsync: " + name);
        return Stage.Current.Scenes.Load(name, mode);
    }
}
