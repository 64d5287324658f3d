namespace Tessary.Client.Game.Research.Tree;

/// <summary>Draws the lines between technologies. The nodes for the lines come from an object pool.</summary>
public abstract class AbstractTechTreeTechnologyConnectionsView : Component
{
    private readonly List<Node> lines = [];
    private ITechTreeObjectPool? pool;

    protected abstract string GetConnectionTemplateName { get; }

    [Inject]
    public void Initialize(ITechTreeObjectPool objectPool) => pool = objectPool;

    /// <summary>Returns the lines to the object pool.</summary>
    public virtual void CleanUp()
    {
        foreach (var line in lines)
            pool?.PoolObject(line, GetConnectionTemplateName);
        lines.Clear();
    }

    protected void DrawConnection(TechTreeTechnologyConnection? connection)
    {
        if (connection is null || pool?.GetObjectForType(GetConnectionTemplateName) is not { } line)
            return;
        line.SetParent(Node);
        line.Require<TechTreeTechnologyConnectionView>().UpdateConnectionData(connection);
        line.SetActive(true);
        lines.Add(line);
    }
}
