using Tessary.Client.Engine.Ui.Images;
using Tessary.Client.Game.City.Views;

namespace Tessary.Client.Game.City.BuildMenu;

/// <summary>The picture of the building on a card of the build menu. The card's configuration keeps the loaded picture.</summary>
public sealed class BuildingSlotAsyncImage : AsyncImage<BuildingSlotConfiguration>
{
    private ICityEntityTemplateResolver cityEntityTemplateResolver = null!;

    protected override void LoadImage(BuildingSlotConfiguration imageKey, Action<Sprite?> resultCallback) => resultCallback(
        imageKey.LoadedEntityImage ??= cityEntityTemplateResolver.GetStaticImageForCityEntity(imageKey.CityEntityConfig));

    [Inject]
    private void Initialize(ICityEntityTemplateResolver resolver) => cityEntityTemplateResolver = resolver;
}
