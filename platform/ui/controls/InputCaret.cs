using SkiaSharp;

namespace Tessary.Platform.Ui.Controls;

/// <summary>Draws an input field's selection and blinking caret over its label.</summary>
internal sealed class InputCaret(InputField field, EditedText edited) : Graphic
{
    private const float Width = 2, BlinkSeconds = 1;

    private double blinkStart;

    protected override float Bleed => 1e6f;

    /// <summary>Makes the caret visible immediately, so that the user sees where it has moved.</summary>
    public void RestartBlinking() => blinkStart = Time.Real;

    // Scrolls the label again, because the scroll position depends on the size.
    protected override void OnSizeChanged() => field.Show();

    protected override void Draw(Painter painter, SKRect area)
    {
        if (!field.IsSelected)
            return;
        var layout = field.Label!.TextLayout;
        for (var i = layout.LineOf(edited.Start); edited.End > edited.Start && i <= layout.LineOf(edited.End); i++)
        {
            var line = layout.Lines[i];
            var right = edited.End < line.End ? layout.CaretAt(edited.End) : line.Left + line.Width;
            var left = layout.CaretAt(Math.Max(edited.Start, line.Start));
            painter.Fill(new SKRect(left, line.Top, right, line.Top + line.Height), field.SelectionColor);
        }

        if (edited.End > edited.Start || (Time.Real - blinkStart) % BlinkSeconds > BlinkSeconds * 0.6)
            return;
        var own = layout.Lines[layout.LineOf(edited.Caret)];
        painter.Fill(SKRect.Create(layout.CaretAt(edited.Caret) - Width / 2, own.Top, Width, own.Height), field.Label.Color);
    }
}
