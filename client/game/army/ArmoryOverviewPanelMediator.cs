/*
 * Fills the armory panel each time the base class passes in a city entity. The sizes come from the
 * training provider and the armory provider, and this class only formats them.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Content.Sprites;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Windows;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Army;

/// <summary>Shows the basic size of a training batch, the increase by the armories, and the resulting size.</summary>
public sealed class ArmoryOverviewPanelMediator : BaseCityEntityContent
{
    [Wired] private readonly Text basicSize = null!, armoriesLabel = null!, armoriesSize = null!, fullSize = null!;
    [Wired] private readonly Image barracksIcon = null!, armoryIcon = null!;

    [Inject] private readonly IUnitsTrainingModelDataProvider training = null!;
    [Inject] private readonly IArmoryBonusDataProvider armories = null!;
    [Inject] private readonly IOwnPlayerModelDataProvider ownPlayer = null!;
    [Inject] private readonly IBaseSpriteResolver icons = null!;
    [Inject] private readonly ICityEntityTemplateResolver pictures = null!;

    protected override void UpdateUIWithData(ICityEntity entity)
    {
        base.UpdateUIWithData(entity);
        // Only elves get their own icon here; any other race gets the one of the human barracks.
        barracksIcon.Sprite =
            icons.GetUiIcon(ownPlayer.Race == Race.Elves ? BarrackIcons.BARRACKS_ELVES : BarrackIcons.BARRACKS_HUMANS);
        armoryIcon.Sprite = pictures.GetStaticImageForCityEntity(entity, entity.CityEntityConfig);
        basicSize.Text = training.BarracksPlusEffectsTrainingSize.ToString();
        // This count includes armories that are not connected, but the increase below leaves them
        // out. With three armories, one of them unconnected, the label says 3 and the increase
        // comes from at most two.
        armoriesLabel.Text = this._("Your Armories (%d)", armories.GetNumberOfArmories());
        armoriesSize.Text = armories.GetArmoryTrainingSizeIncrease().ToString();
        // The training provider supplies the full size; it is not the sum of the two numbers
        // above.
        fullSize.Text = training.FullTrainingSize.ToString();
    }
}
