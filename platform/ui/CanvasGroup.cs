namespace Tessary.Platform.Ui;

/// <summary>Fades all UI elements on and below its node, disables them or lets touches pass through them.</summary>
public sealed class CanvasGroup : Component
{
    /// <summary>
    /// Multiplies the alpha of everything on and below the node. At 0, nothing is drawn, but touches are still caught.
    /// </summary>
    public float Alpha { get; set => field = Math.Clamp(value, 0, 1); } = 1;

    /// <summary>
    /// Whether the controls on and below the node react to the user. Controls that do not react still catch touches.
    /// </summary>
    public bool Interactable
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            if (IsActiveAndEnabled)
                RefreshControls();
        }
    } = true;

    /// <summary>Whether the graphics of the node and of its descendants catch touches.</summary>
    public bool BlocksRaycasts { get; set; } = true;

    /// <summary>
    /// Whether to ignore the canvas groups further up in the tree. A group further up with an alpha of 0 still hides this one.
    /// </summary>
    public bool IgnoreParentGroups { get; set; }

    /// <summary>The combined alpha of the canvas groups on and above the node.</summary>
    public static float AlphaOf(Node? node) => CombinedAt(node).Alpha;

    /// <summary>The combined settings of all canvas groups on and above the node.</summary>
    internal static (float Alpha, bool Interactable, bool BlocksRaycasts) CombinedAt(Node? node)
    {
        var alpha = 1f;
        var interactable = true;
        var blocks = true;
        for (; node is not null; node = node.Parent)
        {
            if (node.Get<CanvasGroup>() is not { Enabled: true } group)
                continue;
            alpha *= group.Alpha;
            interactable &= group.Interactable;
            blocks &= group.BlocksRaycasts;
            if (group.IgnoreParentGroups)
                break;
        }

        return (alpha, interactable, blocks);
    }

    protected override void OnEnable()
    {
        if (!Interactable)
            RefreshControls();
    }

    protected override void OnDisable() => OnEnable();

    private void RefreshControls()
    {
        foreach (var control in Node.GetAllInChildren<Selectable>())
            control.RefreshState();
    }
}
