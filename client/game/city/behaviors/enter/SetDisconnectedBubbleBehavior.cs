using Tessary.Client.Game.City.Streets;
using Tessary.Client.Game.City.Views;

namespace Tessary.Client.Game.City.Behaviors.Enter;

/// <summary>Shows the kind of connection that the building lacks, such as a street.</summary>
public sealed class SetDisconnectedBubbleBehavior(ICitySpriteResolver sprites) : SetBubbleBehavior
{
    protected override void Show(CityEntityView view) => view.Bubble?.SetIconSprite(
        sprites.GetUnconnectedIcon(view.CityEntity.CityEntityConfig.Requirements.ConnectionStrategyId),
        isDesaturated: false, isRedBackground: true);
}
