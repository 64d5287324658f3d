/*
 * Presents one ingredient with icon, tooltip, price, amount and an add button. SetIngredient
 * supplies the data that the click handler passes on, and the other setters each update one
 * aspect. Whether the button can be pressed depends on two flags, from SetInteractable and
 * SetEnabled, which are combined in SetEnabled.
 */
using Tessary.Client.Engine.Ui;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Spire.Cauldron.Brewing;

/// <summary>An ingredient that the player can add. Shows its price and the amount in the cauldron.</summary>
public sealed class CauldronIngredientView : Component
{
    private const float USED_IMAGE_FADE_DURATION = 0.6f;

    [Wired] private readonly Image iconImage = null!;
    [Wired] private readonly ResourceSlotView costView = null!, premiumCostView = null!;
    [Wired] private readonly Text currentAmountText = null!;
    [Wired] private readonly Button addButton = null!;
    [Wired] private readonly CanvasGroup[] usedImages = [];
    [Wired] private readonly DesaturateShaderGroup desaturateShaderGroup = null!;
    [Wired] private readonly CauldronIngredientTooltip tooltip = null!;

    /// <summary>The pictures of the add button, for a price in witch points and in premium currency.</summary>
    [Wired] private readonly Sprite costFace = null!, premiumFace = null!;

    [Inject] private readonly ICauldronSpriteResolver sprites = null!;

    private bool isInteractable = true;

    /// <summary>
    /// Null until SetIngredient is called, which therefore has to happen before the player can
    /// click the add button.
    /// </summary>
    public CauldronIngredient Ingredient { get; private set; } = null!;

    public void SetIngredient(CauldronIngredient ingredient)
    {
        Ingredient = ingredient;
        iconImage.Sprite = sprites.GetIconForIngredient(ingredient.Id);
        tooltip.SetParam(ingredient);
    }

    public void SetAddButtonListener(Action<CauldronIngredient> action)
    {
        // Without this, setting a listener again would run the action twice for one click.
        addButton.RemoveAllListeners();
        // Ingredient is read at the time of the click, so a later SetIngredient needs no new
        // listener.
        addButton.Clicked += () => action(Ingredient);
    }

    public void SetCost(ResourceType type, IResourceInfo cost)
    {
        // Just one of the two cost views is active, and the face of the button changes with it.
        var isPremium = type == ResourceType.PREMIUM;
        premiumCostView.Node.SetActive(isPremium);
        costView.Node.SetActive(!isPremium);
        (isPremium ? premiumCostView : costView).SetResourceInfo(cost);
        addButton.Node.Require<Image>().Sprite = isPremium ? premiumFace : costFace;
    }

    public void SetAmount(int amount)
    {
        currentAmountText.Text = amount.ToString();
        foreach (var image in usedImages)
        {
            // Ends a fade that is still running, so that a quick change from 1 to 0 does not leave
            // two tweens working on the same alpha.
            image.KillTweens();
            image.TweenAlpha(amount > 0 ? 1 : 0, USED_IMAGE_FADE_DURATION);
        }
    }

    /// <summary>
    /// Only stores the flag and shows or hides the button. Call SetEnabled afterwards to bring the
    /// clickable state and the greying into line.
    /// </summary>
    public void SetInteractable(bool interactable)
    {
        isInteractable = interactable;
        addButton.Node.SetActive(interactable);
    }

    public void SetEnabled(bool enabled)
    {
        // Both flags must be true; SetEnabled(true) on a view that is not interactable still
        // leaves it grey.
        addButton.Interactable = enabled && isInteractable;
        desaturateShaderGroup.Desaturate(!addButton.Interactable);
    }

    protected override void OnStart() => StartRoutine(CauldronIngredientBobbleAnimation.AnimateIconBobbing(iconImage.Node));
}
