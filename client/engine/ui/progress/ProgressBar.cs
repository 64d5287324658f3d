using Tessary.Client.Engine.Ui.Progress.Formatters;

namespace Tessary.Client.Engine.Ui.Progress;

/// <summary>
/// A bar with a text that shows a value between 0 and a maximum. Any value above 0 fills at least a clearly visible part.
/// </summary>
public class ProgressBar : Slider
{
    [Wired]
    private readonly AbstractProgressBarFormatter abstractProgressBarFormatter = new ProgressBarIntFormatter();

    [Wired] private readonly bool isRadial;
    [Wired] private readonly float radialMinOffset, radialMaxOffset = 1;
    [Wired] private readonly Sprite? normalColor;
    [Wired] private readonly string divider = "/";
    [Wired] private readonly int minSliderWidthInPixels = 36;
    [Wired] private string completedText = "";

    public ProgressBar() => Interactable = false;

    /// <summary>Raised when the size of the bar has changed. The argument is the bar's node.</summary>
    public event Action<Node>? SizeChangedEvent;

    /// <summary>The sprite that fills a full bar. If this is null, the fill always keeps its own sprite.</summary>
    public Sprite? MaximumColor { get; set; }

    [Wired]
    public Text? TextField { get; set; }

    public Image? FillImage { get => field ??= FillRect?.Get<Image>(); set; }

    public void ShowText(bool show) => TextField?.Node.SetActive(show);

    public void SetFillImageSprite(Sprite? newSprite) => FillImage?.Sprite = newSprite;

    /// <summary>Sets the text that a full bar shows instead of its numbers. Call this method before setting the value.</summary>
    public void SetCompletedText(string text) => completedText = text;

    /// <summary>Shows another value in the text, until the bar's own value is set again.</summary>
    public void SetProgressText(float value) =>
        TextField?.Text = abstractProgressBarFormatter.GetFormattedValue(value, MaxValue, divider);

    /// <summary>
    /// The share of the bar to fill for a progress from 0 to 1. Any progress above 0 begins with <c>minSliderWidthInPixels</c>,
    /// and fills the rest of the bar evenly.
    /// </summary>
    public float GetFillPercentageWithOffset(float progressBarPercentage)
    {
        if (progressBarPercentage > 0 && FillRect?.Parent?.Size.X is > 0 and var width)
        {
            var least = minSliderWidthInPixels / width;
            progressBarPercentage = least + (1 - least) * progressBarPercentage;
        }

        return Math.Clamp(progressBarPercentage, 0, 1);
    }

    protected override void Set(float input, bool notify)
    {
        base.Set(input, notify);
        var isFull = Value >= MaxValue;
        if (isFull && !string.IsNullOrEmpty(completedText))
            TextField?.Text = completedText;
        else if (TextField is not null)
            SetProgressText(Value);
        if (MaximumColor is not null)
            SetFillImageSprite(isFull ? MaximumColor : normalColor);
        UpdateFillOffset();
    }

    protected override void OnSizeChanged()
    {
        UpdateFillOffset();
        SizeChangedEvent?.Invoke(Node);
    }

    private void UpdateFillOffset()
    {
        var progress = MaxValue > 0 ? Value / MaxValue : 0;
        if (isRadial)
        {
            FillImage?.FillAmount = progress.Remap(0, 1, radialMinOffset, radialMaxOffset);
        }
        else if (MaxValue > 0 && minSliderWidthInPixels > 0)
        {
            var share = GetFillPercentageWithOffset(progress);
            FillRect?.AnchorMax = FillRect.AnchorMax with { X = share };
            HandleRect?.SetActive(progress > 0);
            HandleRect?.AnchorMin = HandleRect.AnchorMax = new Vector2(share, 0);
        }
    }
}
