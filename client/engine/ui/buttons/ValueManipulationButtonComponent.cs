namespace Tessary.Client.Engine.Ui.Buttons;

/// <summary>Shows the discount and the original price on a button.</summary>
public sealed class ValueManipulationButtonComponent : Component
{
    [Wired] private readonly Node originalValue = null!, manipulationBadge = null!;
    [Wired] private readonly Text originalValueText = null!, manipulationBadgeText = null!;

    public bool ShowManipulationBadge { get; set; } = true;

    public void SetValueManipulation(int originalAmount, int discountPercent)
    {
        manipulationBadge.SetActive(ShowManipulationBadge);
        manipulationBadgeText.Text = (-Math.Abs(discountPercent)).AsPercentageAmount();
        originalValue.SetActive(true);
        originalValueText.Text = originalAmount.ToString();
    }
}
