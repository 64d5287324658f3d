using Tessary.Client.Game.Buildings.Infos;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.Buildings.Tooltips;

namespace Tessary.Client.Game.Buildings.Switching;

/// <summary>A toggle that selects one of a building's products. A click on the picture opens a tooltip.</summary>
public sealed class SwitchProductionToggle : Component
{
    [Wired] private readonly Toggle toggle = null!;
    [Wired] private readonly Image productionIcon = null!;
    [Wired] private readonly Button productionIconButton = null!;
    [Wired] private readonly ProductionTooltip tooltip = null!;
    private SwitchableProductionSetProductionIndexCommand? setProductionIndex;

    public int ProductionOption { get; private set; }

    public bool IsOn
    {
        set => toggle.IsOn = value;
    }

    /// <param name="toggleClicked">Gets two values: whether the toggle is on, and <paramref name="productionOption"/>.</param>
    public void Setup(
        Sprite? icon, int productionOption, Action<bool, int> toggleClicked, bool isSelected, ToggleGroup toggleGroup,
        List<IBuildingInfoRow> buildingInfoRows, SwitchableProductionSetProductionIndexCommand setProductionIndexCommand,
        string headlineText)
    {
        setProductionIndex = setProductionIndexCommand;
        ProductionOption = productionOption;
        productionIcon.Sprite = icon;
        toggle.IsOn = isSelected;
        toggle.ValueChanged += isOn => toggleClicked(isOn, ProductionOption);
        toggle.Group = toggleGroup;
        tooltip.SetParam(new ProductionTooltipParam(headlineText, buildingInfoRows));
    }

    protected override void OnWake() => productionIconButton.Clicked += Explain;

    // Sets the option before the tooltip opens, because the rows of the tooltip need it.
    private void Explain()
    {
        setProductionIndex?.Execute(ProductionOption);
        tooltip.ShowTooltip();
    }
}
