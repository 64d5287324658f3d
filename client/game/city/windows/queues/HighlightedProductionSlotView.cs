/*
 * Moves a single overlay onto whichever product slot is chosen and gives its button that product's
 * picture. ShowOver sets everything anew, so it also serves to refresh the state; hiding the
 * overlay and handling clicks are left to the owner.
 */
using Tessary.Client.Engine.Ui;
using Tessary.Client.Engine.Ui.Buttons;

namespace Tessary.Client.Game.City.Windows.Queues;

/// <summary>Lies over the chosen product, with the button that orders it.</summary>
public sealed class HighlightedProductionSlotView : Component
{
    [Wired] private readonly Image produceButtonImage = null!;
    [Wired] private readonly DesaturateShaderGroup produceButtonDesaturateShaderGroup = null!;

    [Wired]
    public ButtonComponent ProduceButton { get; private set; } = null!;

    public void ShowOver(BaseProductionSlotView slot, bool isEnabled)
    {
        Node.SetActive(true);
        Node.Position = slot.Node.WorldRect.Center;
        produceButtonImage.Sprite = slot.ProductSprite;
        // The argument is inverted: a disabled button is the one that loses its colour.
        produceButtonDesaturateShaderGroup.Desaturate(!isEnabled);
        ProduceButton.SetButtonActive(isEnabled);
    }
}
