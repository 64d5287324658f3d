using System.Diagnostics.CodeAnalysis;

namespace Tessary.Client.Engine.Ui.Texts;

/// <summary>A label with a single line of text. If the text is too wide, it is cut and ends with three dots.</summary>
public sealed class EllipsisText : Text, ILayoutElement
{
    private const string ELLIPSIS = "...";
    private const float Tolerance = 0.02f;

    private string originalText = "";
    private float fullWidth;

    /// <summary>Whether to cut the text after a whole word, if at least one fits.</summary>
    public bool InsertEllipsisAfterSpace { get; set; }

    /// <summary>Set this to the full text. Reading it returns the text that is shown, which may be cut.</summary>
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

    // Requests the width of the full text from the layout. With the width of the cut text, the label could never grow again.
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
