using System.Diagnostics.CodeAnalysis;
using SkiaSharp;

namespace Tessary.Platform.Ui;

/// <summary>
/// The base class of labels, which lays out and draws a text. <see cref="Ui.Text"/> adds the translation into the user's
/// language. A change of the text, its font or its rectangle takes time, because the text is laid out again. A change of the
/// colour, outline or shadow does not.
/// </summary>
public abstract class TextGraphic : Graphic, ILayoutElement
{
    private readonly List<TextLine> measuredLines = [];
    private TextFormat format = new(20) { Alignment = Alignment.Left };
    private string text = "";
    private ShapedText? shaped;
    private TextLayout? layout;
    private Vector2 laidOutIn;

    private protected TextGraphic()
    {
    }

    /// <summary>The text to show, including its tags. Null becomes an empty text.</summary>
    [AllowNull]
    public virtual string Text
    {
        get => text;
        set
        {
            Reshape(ref text, value ?? "");
            OnTextSet();
        }
    }

    public Font Font { get; set => Reshape(ref field, value); } = Font.Default;

    /// <summary>The font size, in units of the canvas. With <see cref="BestFit"/>, the largest font size.</summary>
    public float FontSize { get; set => Reshape(ref field, Math.Max(value, 1)); } = 20;

    /// <summary>Whether <see cref="Typography.RichText"/> tags are applied. Switch this off for text that users wrote.</summary>
    public bool RichText { get; set => Reshape(ref field, value); } = true;

    /// <summary>Extra space between letters, as a fraction of the font size. Letters with an outline need some.</summary>
    public float Tracking { get; set => Reshape(ref field, value); }

    /// <summary>By default, the text is on the left and vertically centred.</summary>
    public Alignment Alignment { get => format.Alignment; set => Reformat(format with { Alignment = value }); }

    /// <inheritdoc cref="TextFormat.Wrap"/>
    public bool Wrap { get => format.Wrap; set => Reformat(format with { Wrap = value }); }

    /// <inheritdoc cref="TextFormat.IsBeingTyped"/>
    public bool IsBeingTyped { get => format.IsBeingTyped; set => Reformat(format with { IsBeingTyped = value }); }

    /// <inheritdoc cref="TextFormat.LineSpacing"/>
    public float LineSpacing { get => format.LineSpacing; set => Reformat(format with { LineSpacing = value }); }

    /// <inheritdoc cref="TextFormat.Ellipsis"/>
    public bool Ellipsis { get => format.Ellipsis; set => Reformat(format with { Ellipsis = value }); }

    /// <summary>Whether the text shrinks until it fits the rectangle, but not below <see cref="MinFontSize"/>.</summary>
    public bool BestFit { get; set => Reshape(ref field, value); }

    public float MinFontSize { get; set => Reshape(ref field, Math.Max(value, 1)); } = 12;

    /// <summary>The width of the outline around the letters. If 0, there is no outline.</summary>
    public float OutlineWidth { get; set; }

    public Color OutlineColor { get; set; } = Color.Black;

    /// <summary>The colour of the shadow. With a transparent colour, there is no shadow.</summary>
    public Color ShadowColor { get; set; } = Color.Clear;

    /// <summary>How far the shadow is moved from the text. Y grows upwards.</summary>
    public Vector2 ShadowOffset { get; set; } = new(0, -2);

    /// <summary>The width of the text without wrapping, at <see cref="FontSize"/>.</summary>
    public float PreferredWidth => Shaped.Break(FontSize, float.PositiveInfinity, LineSpacing, measuredLines).X;

    /// <summary>The height of the text at the node's present width, at <see cref="FontSize"/>. 0 if the text is empty.</summary>
    public float PreferredHeight => Shaped.Plain.Length == 0
        ? 0
        : Shaped.Break(FontSize, Wrap && Node.Size.X > 0 ? Node.Size.X : float.PositiveInfinity, LineSpacing, measuredLines).Y;

    /// <summary>
    /// The lines as they are shown in the rectangle. Do not keep this object, because it is disposed when the label changes.
    /// </summary>
    public TextLayout TextLayout
    {
        get
        {
            if (layout is not null && laidOutIn == Node.Size)
                return layout;
            layout?.Dispose();
            laidOutIn = Node.Size;
            var wanted =
                format with { Size = FontSize, SmallestSize = BestFit ? MinFontSize : null, Wrap = Wrap && laidOutIn.X > 0 };
            return layout = new TextLayout(Shaped, wanted, laidOutIn);
        }
    }

    protected override float Bleed
    {
        get
        {
            var bounds = TextLayout.Bounds;
            var overflow = Vector2.Max(-bounds.Min, bounds.Max - Node.Size);
            return Math.Max(0, Math.Max(overflow.X, overflow.Y)) + FontSize / 2 + OutlineWidth;
        }
    }

    private ShapedText Shaped => shaped ??= Shape(text);

    /// <summary>
    /// Prepares a text in this label's font, so that it can be measured. For example, <c>Shape(text).WidthOf(0, 1, FontSize)</c>
    /// is the width of the first character.
    /// </summary>
    public ShapedText Shape(string text) => new(text, Font, FontSize, RichText, Tracking);

    public LayoutSize Measure(Axis axis) => new(Preferred: axis == Axis.Horizontal ? PreferredWidth : PreferredHeight);

    private protected abstract void OnTextSet();

    protected override void Draw(Painter painter, SKRect area)
    {
        if (text.Length == 0)
            return;
        if (ShadowColor.A > 0)
            DrawBehind(painter, ShadowColor, new Vector2(ShadowOffset.X, -ShadowOffset.Y));
        if (OutlineWidth > 0)
            DrawBehind(painter, OutlineColor, Vector2.Zero);
        TextLayout.Draw(painter, Color);
    }

    protected override void OnDestroy() => layout?.Dispose();

    private void DrawBehind(Painter painter, Color color, Vector2 offset)
    {
        var paint = painter.Paint(color.WithAlpha(color.A * Color.A));
        if (OutlineWidth > 0)
        {
            paint.Style = SKPaintStyle.Stroke;
            paint.StrokeWidth = 2 * OutlineWidth;
            paint.StrokeJoin = SKStrokeJoin.Round;
        }

        TextLayout.DrawPlain(painter, offset, paint);
    }

    private void Reshape<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        shaped = null;
        Invalidate();
    }

    private void Reformat(TextFormat value)
    {
        if (format == value)
            return;
        format = value;
        Invalidate();
    }

    private void Invalidate()
    {
        layout?.Dispose();
        layout = null;
        InvalidateLayout();
    }
}
