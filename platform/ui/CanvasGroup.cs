namespace Tessary.Platform.Ui;

/// <summary>Fades, locks or lets touches through everything on and below its node.</summary>
public sealed class CanvasGroup : Component
{
    /// <summary>Multiplies downwards. At 0 nothing below is drawn, but it still takes touches.</summary>
    public float Alpha { get; set => field = Math.Clamp(value, 0, 1); } = 1;

    /// <summary>Whether the controls below react; they catch touches either way.</summary>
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

    /// <summary>Whether the graphics below catch touches.</summary>
    public bool BlocksRaycasts { get; set; } = true;

    /// <summary>Whether the groups further up stop counting here. One that has faded out completely still hides this.</summary>
    public bool IgnoreParentGroups { get; set; }

    /// <summary>The product of the alphas of the groups on and above the node.</summary>
    public static float AlphaOf(Node? node) => Above(node).Alpha;

    /// <summary>What the groups on and above the node come to.</summary>
    internal static (float Alpha, bool Interactable, bool BlocksRaycasts) Above(Node? node)
    {
        var (alpha, interactable, blocks) = (1f, true, true);
        for (; node is not null; node = node.Parent)
        {
            if (node.Get<CanvasGroup>() is not { Enabled: true } group)
                continue;
            (alpha, interactable, blocks) =
                (alpha * group.Alpha, interactable && group.Interactable, blocks && group.BlocksRaycasts);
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
