using Tessary.Client.Game.City.Behaviors.Enter;
using Tessary.Client.Game.City.Views;

namespace Tessary.Client.Game.Social.Help;

/// <summary>Shows that a neighbour has helped the building.</summary>
public sealed class SetNHIconBehavior : AbstractEnterBehavior
{
    protected override void Show(CityEntityView view) => view.Bubble?.ShowNHEffect();

    protected override void Hide(CityEntityView view) => view.Bubble.OrNull()?.ClearNHEffect();
}
