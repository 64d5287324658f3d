using Tessary.Client.Engine.Ui;
using Tessary.Client.Engine.Ui.Buttons;

namespace Tessary.Client.Game.Buildings.Production;

/// <summary>Shows a button over the product that the player has chosen. A click on the button starts the production.</summary>
public sealed class HighlightedProductionSlotView : Component
{
    [Wired] private readonly Image produceButtonImage = null!;
    [Wired] private readonly DesaturateShaderGroup produceButtonDesaturateShaderGroup = null!;

    [Wired]
    public ButtonComponent ProduceButton { get; private set; } = null!;

    /// <summary>Replaces <see cref="ProduceButton"/> if diamonds have to pay for missing resources.</summary>
    [Wired]
    public ButtonComponent PremiumButton { get; private set; } = null!;

    public void ShowOver(BaseProductionSlotView slot, bool isEnabled, int premiumCost)
    {
        Node.SetActive(true);
        Node.Position = slot.Node.WorldRect.Center;
        produceButtonImage.Sprite = slot.ProductSprite;
        produceButtonDesaturateShaderGroup.Desaturate(!isEnabled);
        ProduceButton.SetButtonActive(isEnabled);
        ProduceButton.Node.SetActive(premiumCost == 0);
        PremiumButton.SetButtonActive(isEnabled);
        PremiumButton.Node.SetActive(premiumCost > 0);
        PremiumButton.SetText(premiumCost.AsFormattedPremiumAmount());
    }
}
