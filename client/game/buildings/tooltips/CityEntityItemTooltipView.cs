/*
 * Fills a building tooltip from a config alone, without needing a building placed in the city.
 * Init sets the picture and texts, lets the expiry and set views handle the same config, and then
 * fills the two resource lists. It uses the services stored by Initialize, so injection has to
 * come first. Views declared as nullable are optional and are skipped if not wired.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Sets;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Buildings.Tooltips;

/// <summary>A tooltip that shows what a building provides and what it needs.</summary>
public sealed class CityEntityItemTooltipView : Component
{
    [Wired] private readonly Text buildingName = null!;
    [Wired] private readonly Image buildingImage = null!;
    [Wired] private readonly ResourceSlotMediator benefits = null!, requirements = null!;
    [Wired] private readonly Text? buildingLore;
    [Wired] private readonly SetViews? allSetViews;
    [Wired] private readonly ExpiringBuildingTooltipView? expiringTooltipView;

    private ICityEntityTemplateResolver pictures = null!;
    private IResourceInfoDataProvider infos = null!;
    private IResourceInfoFactory infoFactory = null!;

    public void Init(ICityEntityConfig config)
    {
        buildingImage.Sprite = pictures.GetStaticImageForCityEntity(config);
        buildingName.Text = config.Name;
        buildingLore?.Text = config.Description;
        // Hides the text element for a null or empty description. Setting it on each call also
        // brings it back when a later config has one.
        buildingLore?.Node.SetActive(!string.IsNullOrEmpty(config.Description));
        expiringTooltipView?.SetupView(config);
        // No check for a set is needed here, because SetupViews hides its own parts if the
        // building has none.
        allSetViews?.SetupViews(config);
        benefits.UpdateResourceSlots(infoFactory.CreateResourceInfosForBenefit(config, false), shouldHideIfNoneActive: true);
        requirements.UpdateResourceSlots(infos.GetRequirementInfos(config), shouldHideIfNoneActive: false);
    }

    [Inject]
    private void Initialize(
        ICityEntityTemplateResolver resolver, IResourceInfoDataProvider provider, IResourceInfoFactory factory)
    {
        pictures = resolver;
        infos = provider;
        infoFactory = factory;
    }
}
