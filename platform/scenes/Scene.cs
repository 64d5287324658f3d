namespace Tessary.Platform.Scenes;

/// <summary>
/// Nodes that are unloaded together: those that were loaded from one file, and those that were made without a parent while this
/// scene was the active one.
/// </summary>
public sealed class Scene
{
    internal Scene(Stage stage, string name)
    {
        Name = name;
        Holder = Node.HolderOf(this, stage);
    }

    public string Name { get; }

    public bool IsLoaded => !Holder.IsDestroyed;

    /// <summary>The top nodes; a live list.</summary>
    public IReadOnlyList<Node> Roots => Holder.Children;

    internal Node Holder { get; }

    public override string ToString() => Name;
}
