namespace Tessary.Platform.Scenes;

public enum SceneLoadMode
{
    /// <summary>Unloads all other scenes first, except <see cref="SceneSet.Persistent"/>.</summary>
    Single,

    /// <summary>Keeps the scenes that are already loaded.</summary>
    Additive,
}
