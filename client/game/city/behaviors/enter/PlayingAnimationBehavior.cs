/*
 * Starts the view's animation when the behaviour is executed and stops it when the behaviour is
 * destroyed.
 */
using Tessary.Client.Game.City.Views;

namespace Tessary.Client.Game.City.Behaviors.Enter;

public sealed class PlayingAnimationBehavior : AbstractEnterBehavior
{
    protected override void Show(CityEntityView view) => view.StartAnimation();

    protected override void Hide(CityEntityView view) => view.StopAnimation();
}
