namespace Tessary.Client.Engine.Ui;

/// <summary>Greys out or highlights all pictures on and below its node at once. Texts and nested groups are left alone.</summary>
public sealed class DesaturateShaderGroup : Component
{
    private readonly Material material = new() { Name = nameof(DesaturateShaderGroup), GreyTone = new Color(1, 0.94f, 0.82f, 1) };

    public bool IsDesaturated => material.Desaturate > 0;

    public void Desaturate(bool desaturate)
    {
        material.Desaturate = desaturate ? 1 : 0;
        GatherComponentsFromChildren(Node);
    }

    public void Highlight(float strength)
    {
        material.Highlight = strength;
        GatherComponentsFromChildren(Node);
    }

    private void GatherComponentsFromChildren(Node node)
    {
        if (node != Node && node.Get<DesaturateShaderGroup>() is not null)
            return;
        if (node.Get<Graphic>() is { } graphic and not TextGraphic)
            graphic.Material = material;
        for (var i = 0; i < node.Children.Count; i++)
            GatherComponentsFromChildren(node.Children[i]);
    }
}
