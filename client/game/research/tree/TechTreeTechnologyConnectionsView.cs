namespace Tessary.Client.Game.Research.Tree;

/// <summary>Draws the lines that connect a technology with other technologies.</summary>
public sealed class TechTreeTechnologyConnectionsView : AbstractTechTreeTechnologyConnectionsView
{
    private const string CONNECTION_IMAGE_TEMPLATE = "TechTreeSkillConnectionImage";

    protected override string GetConnectionTemplateName => CONNECTION_IMAGE_TEMPLATE;

    public void SetConnections(TechTreeTechnologyConnections connections)
    {
        DrawConnection(connections.IncomingConnection);
        DrawConnection(connections.OutgoingConnection);
        connections.CenterConnections.ForEach(DrawConnection);
    }

    /// <summary>Returns the lines to the object pool and destroys this view.</summary>
    public override void CleanUp()
    {
        base.CleanUp();
        Node.Destroy();
    }
}
