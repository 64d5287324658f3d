/*
 * Takes the name and the small image from the config of the dialog's city entity, once the base
 * class calls Init.
 */
using Tessary.Client.Game.Buildings.Windows;

namespace Tessary.Client.Game.Army;

/// <summary>Shows which barracks trains the troops on a tab.</summary>
public sealed class BarracksNameView : BaseCityEntityDialogComponent
{
    [Wired] private readonly Text buildingName = null!;
    [Wired] private readonly Image buildingImage = null!;

    [Inject] private readonly IUnitSpriteResolver unitSprites = null!;

    protected override void Init()
    {
        var barracks = CityEntity.CityEntityConfig;
        buildingName.Text = barracks.Name;
        // Looked up by base name, so the barracks' level does not affect the image.
        buildingImage.Sprite = unitSprites.GetSmallSpriteForMilitaryEntity(barracks.BaseEntityName);
    }
}
