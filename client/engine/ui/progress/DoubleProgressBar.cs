namespace Tessary.Client.Engine.Ui.Progress;

/// <summary>A progress bar with a second fill on the same scale, for example for a bonus.</summary>
public sealed class DoubleProgressBar : ProgressBar
{
    [Wired]
    public float SecondValue { get; private set; }

    [Wired]
    public Node SecondFillRect { get; set; } = null!;

    public void SetSecondValue(float secondValue)
    {
        SecondValue = secondValue < MinValue ? MinValue : Math.Min(secondValue, MaxValue);
        UpdateSecondBar();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        UpdateSecondBar();
    }

    protected override void OnSizeChanged()
    {
        UpdateSecondBar();
        base.OnSizeChanged();
    }

    private void UpdateSecondBar()
    {
        SecondFillRect.SetActive(SecondValue > 0);
        if (MaxValue > 0)
            SecondFillRect.AnchorMax = SecondFillRect.AnchorMax with { X = GetFillPercentageWithOffset(SecondValue / MaxValue) };
    }
}
