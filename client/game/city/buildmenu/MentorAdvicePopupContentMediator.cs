using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Infos;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.Quests;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;
using Tessary.Client.Game.Shop.Premium;

namespace Tessary.Client.Game.City.BuildMenu;

/// <summary>Recommends a building that the player can buy with diamonds and place immediately.</summary>
public sealed class MentorAdvicePopupContentMediator : AbstractContent<BuildingHint>
{
    [Wired] private readonly Text infoText = null!, buildingName = null!;
    [Wired] private readonly ButtonComponent premiumButton = null!;
    [Wired] private readonly BuildingStatsView buildingStatsView = null!;
    [Wired] private readonly ResourceSlotView populationResourceInfo = null!, cultureResourceInfo = null!;
    [Wired] private readonly Image mentorImage = null!;
    [Inject] private readonly IResourceSpriteResolver sprites = null!;
    [Inject] private readonly IQuestSpriteResolver mentors = null!;
    [Inject] private readonly IResourceInfoFactory infos = null!;
    [Inject] private readonly ISettings settings = null!;
    [Inject] private readonly CityChangeModeSignal.Trigger changeMode = null!;
    [Inject] private readonly CloseCurrentDialogNonAnimatedCommand closeWindowBehind = null!;
    [Inject] private readonly IPremiumHandler premiumHandler = null!;

    protected override void UpdateUIWithData(BuildingHint hint)
    {
        var building = hint.BestEntityConfig;
        infoText.Text = hint.IsMissingPopulation
            ? this._("Build or upgrade some residential buildings to increase your population.")
            : this._("Build some cultural buildings to increase your culture.");
        buildingName.Text = building.Name;
        buildingStatsView.SetEntityConfig(building);
        ShowProvision(populationResourceInfo, building, ResourceType.POPULATION);
        ShowProvision(cultureResourceInfo, building, ResourceType.CULTURE);
        mentorImage.Sprite = mentors.GetMentorBody();

        var price = building.Requirements.Costs.GetValueFor(ResourceType.PREMIUM);
        premiumButton.SetStyle(ButtonStyleType.Blue);
        premiumButton.SetText(price.AsFormattedPremiumAmount());
        premiumButton.SetIcon(sprites.GetSpriteForResource(ResourceType.PREMIUM));
        premiumButton.OverwriteOnClickListener(() => premiumHandler.Spend(price, () => Place(building)));
    }

    private void Place(ICityEntityConfig building)
    {
        ParentMediator!.Close();
        closeWindowBehind.Execute();
        changeMode.Fire(CityActionState.CREATE_ENTITY, null, building);
    }

    private void ShowProvision(ResourceSlotView slot, ICityEntityConfig building, ResourceType type)
    {
        var amount = building.Provisions.GetResource(type).Value;
        slot.Node.SetActive(amount > 0);
        if (amount > 0)
            slot.SetResourceInfo(infos.CreateResourceInfoForResourceTypeAndValue(type, amount, settings.GetFontColors()!.Dark));
    }
}
