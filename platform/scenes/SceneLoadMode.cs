namespace Tessary.Platform.Scenes;

public enum SceneLoadMode
{
    /// <summary>Replaces every loaded scene; only persistent nodes stay.</summary>
    Single,

    /// <summary>Joins the loaded scenes.</summary>
    Additive,
}
