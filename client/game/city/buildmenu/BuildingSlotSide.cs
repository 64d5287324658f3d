using Tessary.Client.Engine.Ui;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.City.BuildMenu;

/// <summary>
/// One side of a card in the build menu. The template decides whether the side shows requirements, costs or benefits.
/// </summary>
public sealed class BuildingSlotSide : Component
{
    private const string NAME_PREFIX = "Build";

    [Wired] private readonly DesaturateShaderGroup grayOutShaderGroup = null!;
    [Wired] private readonly Text headline = null!, premiumHeadline = null!;
    [Wired] private readonly ButtonComponent buyButton = null!, expansionBuyButton = null!, valueManipulationBuyButton = null!;
    [Wired] private readonly ResourceContainerView? requirements, costs, benefits;

    public Node BuyButton => buyButton.Node;

    public void Show(BuildingSlotConfiguration card, string name)
    {
        var hasPremiumName = card.IsPremium && !card.ShouldShowLock;
        headline.Text = premiumHeadline.Text = name;
        headline.Node.SetActive(!hasPremiumName);
        premiumHeadline.Node.SetActive(hasPremiumName);

        var isOffer = card.ShouldShowValueManipulationButton;
        ShowButton(buyButton, isOffer ? null : card.ButtonConfig);
        ShowButton(valueManipulationBuyButton, isOffer ? card.ButtonConfig : null);
        ShowButton(expansionBuyButton, card.ExpansionButtonConfig);
        if (isOffer)
        {
            valueManipulationBuyButton.Node.Require<ValueManipulationButtonComponent>()
                .SetValueManipulation(card.OriginalVMValue, card.DiscountedVMPercentage);
        }
        if (BuildDefines.IsNewUIAutomationActive)
            buyButton.Node.Name = NAME_PREFIX + name;

        requirements?.SetResourceInfos(card.Requirements);
        costs?.SetResourceInfos(card.Costs);
        benefits?.SetResourceInfos(card.IsMixedProduction ? card.BenefitsWithoutDuplicateProductions : card.Benefits);

        // Greys the card last, so that the rows that were just added turn grey too.
        grayOutShaderGroup.Desaturate(card.ShouldDesaturate);
    }

    private static void ShowButton(ButtonComponent button, BuildingSlotButtonConfiguration? config)
    {
        button.Node.SetActive(config is not null);
        if (config is null)
            return;
        button.OverwriteOnClickListener(config.ButtonOnClickHandler);
        button.SetStyle(config.ButtonStyle);
        button.SetIcon(config.ButtonIcon);
        button.SetText(config.ButtonText);
        button.SetButtonActive(config.ShouldActivateButton);
    }
}
