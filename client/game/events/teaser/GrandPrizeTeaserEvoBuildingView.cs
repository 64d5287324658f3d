using Tessary.Client.Game.City.Views;

namespace Tessary.Client.Game.Events.Teaser;

/// <summary>One building that an event lets evolve.</summary>
public sealed class GrandPrizeTeaserEvoBuildingView : Component
{
    [Wired] private readonly Image picture = null!;

    [Inject] private readonly ICityEntityTemplateResolver pictures = null!;

    [Wired]
    public Button InfoButton { get; private set; } = null!;

    public void Setup(ICityEntityConfig? building) =>
        picture.Sprite = building is null ? null : pictures.GetStaticImageForCityEntity(building);
}
