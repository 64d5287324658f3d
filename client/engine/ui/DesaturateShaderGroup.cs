namespace Tessary.Client.Engine.Ui;

/// <summary>Greys out or highlights all pictures on and below its node. Texts and nested groups stay as they are.</summary>
public sealed class DesaturateShaderGroup : Component
{
    private readonly Material material = new() { GreyTone = new Color(1, 0.94f, 0.82f, 1) };
    private float highlightLevel = 0.3f;

    /// <summary>Whether the group is grey from the start. To change this later, call <see cref="Desaturate"/>.</summary>
    public bool ActivateDesaturation { get; set; }

    /// <summary>Whether the group is highlighted from the start. To change this later, call <see cref="Highlight"/>.</summary>
    public bool ActivateHighlighting { get; set; }

    /// <summary>How grey the pictures become, from 0 (full colour) to 1 (completely grey).</summary>
    public float DefaultDesaturationLevel { get; set; } = 1;

    public bool IsDesaturated => material.Desaturate > 0;

    public void Desaturate(bool desaturate)
    {
        ActivateDesaturation = desaturate;
        ApplyShaderProperties();
    }

    /// <summary>
    /// Switches the highlight on or off. The level goes from 0 (unchanged) to 1 (white). If null, the level stays as it was.
    /// </summary>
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
