using System.Diagnostics.CodeAnalysis;

namespace Tessary.Client.Engine.Ui.Texts;

/// <summary>
/// A label of one line that cuts its text to its width. Unlike a label's own ellipsis, the cut shows in <see cref="Text"/>.
/// </summary>
public sealed class EllipsisText : Text, ILayoutElement
{
    private const string ELLIPSIS = "...";
    private const float Tolerance = 0.02f;

    private string originalText = "";
    private float fullWidth;

    /// <summary>Whether a cut text ends with its last whole word.</summary>
    public bool InsertEllipsisAfterSpace { get; set; }

    /// <summary>Takes the full text and gives what is shown of it.</summary>
    [AllowNull]
    public override string Text
    {
        get => base.Text;
        set
        {
            originalText = value ?? "";
            base.Text = IsActiveAndEnabled ? Truncated() : originalText;
        }
    }

    // Asks for the width of the full text. A label that asked for the width of its cut text could never grow again.
    LayoutSize ILayoutElement.Measure(Axis axis) => axis == Axis.Horizontal ? new(Preferred: fullWidth) : Measure(axis);

    protected override void OnEnable()
    {
        base.OnEnable();
        BestFit = false;
        Wrap = false;
        OnSizeChanged();
    }

    protected override void OnSizeChanged()
    {
        if (Key is { } key)
            Key = key;
        else
            Text = originalText;
    }

    private string Truncated()
    {
        var shaped = Shape(originalText);
        var width = shaped.WidthOf(0, shaped.Plain.Length, FontSize);
        if (width != fullWidth)
            InvalidateLayout();
        fullWidth = width;
        if (fullWidth <= Node.Size.X + Tolerance)
            return originalText;

        var room = Node.Size.X - Shape(ELLIPSIS).WidthOf(0, ELLIPSIS.Length, FontSize);
        var kept = 0;
        while (kept < shaped.Plain.Length && (room -= shaped.WidthOf(kept, kept + 1, FontSize)) >= 0)
            kept++;
        if (InsertEllipsisAfterSpace && shaped.Plain.AsSpan(0, kept).LastIndexOf(' ') is >= 0 and var blank)
            kept = blank + 1;
        return kept == 0 ? "" : shaped.Plain[..kept] + ELLIPSIS;
    }
}
