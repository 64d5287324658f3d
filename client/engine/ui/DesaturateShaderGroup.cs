namespace Tessary.Client.Engine.Ui;

/// <summary>Greys out or highlights all pictures on and below its node at once. Texts and nested groups are left alone.</summary>
public sealed class DesaturateShaderGroup : Component
{
    private readonly Material material = new() { Name = nameof(DesaturateShaderGroup), GreyTone = new Color(1, 0.94f, 0.82f, 1) };
    private float highlightLevel = 0.3f;

    /// <summary>Whether the group is greyed out from the start; change it later with <see cref="Desaturate"/>.</summary>
    public bool ActivateDesaturation { get; set; }

    /// <summary>Whether the group is highlighted from the start; change it later with <see cref="Highlight"/>.</summary>
    public bool ActivateHighlighting { get; set; }

    /// <summary>How grey it gets, from 0 to 1.</summary>
    public float DefaultDesaturationLevel { get; set; } = 1;

    public bool IsDesaturated => material.Desaturate > 0;

    public void Desaturate(bool desaturate)
    {
        ActivateDesaturation = desaturate;
        ApplyShaderProperties();
    }

    /// <summary>The level runs from 0 to 1; without one, the last is used.</summary>
    public void Highlight(bool shouldActivate, float? level = null)
    {
        ActivateHighlighting = shouldActivate;
        highlightLevel = Math.Clamp(level ?? highlightLevel, 0, 1);
        ApplyShaderProperties();
    }

    public void HighlightLevel(float level) => Highlight(ActivateHighlighting, level);

    protected override void OnEnable()
    {
        if (ActivateDesaturation || ActivateHighlighting)
            ApplyShaderProperties();
    }

    private void ApplyShaderProperties()
    {
        material.Desaturate = ActivateDesaturation ? DefaultDesaturationLevel : 0;
        material.Highlight = ActivateHighlighting ? highlightLevel : 0;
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
