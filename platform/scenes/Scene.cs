namespace Tessary.Platform.Scenes;

/// <summary>
/// A group of nodes that are unloaded together. It contains the nodes from the scene's file, and the nodes that were created
/// without a parent while the scene was active.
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

    /// <summary>The top nodes. The list is live: copy it before adding or removing nodes in a loop.</summary>
    public IReadOnlyList<Node> Roots => Holder.Children;

    internal Node Holder { get; }

    public override string ToString() => Name;
}
