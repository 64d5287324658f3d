namespace Tessary.Client.Engine.Ui.Progress;

/// <summary>Shows progress, and how far a bonus would increase it.</summary>
public sealed class DoubleProgressComponent : ProgressComponent
{
    [Wired] private readonly DoubleProgressBar secondProgressBar = null!;

    private int bonusValue;

    public int BonusValue
    {
        get => bonusValue;
        set
        {
            bonusValue = value;
            UpdateBonusBar();
        }
    }

    public override void UpdateSliderValue()
    {
        base.UpdateSliderValue();
        UpdateBonusBar();
    }

    public override void Reset()
    {
        bonusValue = 0;
        base.Reset();
    }

    private void UpdateBonusBar() => secondProgressBar.SetSecondValue(bonusValue + TotalValue - RemainingValue);
}
