using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.City;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Shop.Premium;

namespace Tessary.Client.Game.Buildings.Upgrading.Behaviours;

/// <summary>Used if the upgrade costs diamonds, or if the player can buy the missing resources with diamonds.</summary>
public class PremiumUpgradeButtonBehaviour : AbstractMoveAndUpgradeButtonBehaviour
{
    [Inject] private readonly IPremiumHandler premiumHandler = null!;
    [Inject] private readonly IGoodsPremiumCostCalculator calculator = null!;
    [Inject] private readonly CityPremiumUpgradeBuildingCommand premiumUpgrade = null!;

    protected virtual string Verb => this._("Upgrade");

    private bool CostsPremium => UpgradeRequirements.Costs.HasResource(ResourceType.PREMIUM);

    private int Price => CostsPremium
        ? UpgradeRequirements.Costs.GetValueFor(ResourceType.PREMIUM)
        : calculator.GetPremiumForMissingCityEntityUpgradeResources(NextLevelCityEntityConfig);

    public override bool IsValid() =>
        CostsPremium
        || (calculator.CanMissingResourcesBePurchased(NextLevelCityEntityConfig)
        && !Means.HasEnoughResources(UpgradeRequirements));

    public override ButtonStyleType GetStyle() => ButtonStyleType.Blue;

    public override string GetText() => Price.AsPremiumPriceOf(Verb);

    public override Sprite? GetIcon() => Sprites.GetSpriteForResource(ResourceType.PREMIUM);

    public override string GetDescriptionText() =>
        CurrentCityEntity.Type == CityEntityType.WORKER_HUT ? this._("Upgrade now to accommodate more Builders")
        : CostsPremium ? ""
        : this._("You can buy the missing Goods and upgrade the building.");

    public override void OnClick() => premiumHandler.Spend(Price, OnConfirm);

    protected virtual void OnConfirm()
    {
        CloseOpenDialogs();
        premiumUpgrade.Execute(CurrentCityEntity);
    }
}
