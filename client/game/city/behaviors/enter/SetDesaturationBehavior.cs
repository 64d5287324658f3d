/*
 * Desaturates the view when the behaviour is executed and restores it when the behaviour is
 * destroyed.
 */
using Tessary.Client.Game.City.Views;

namespace Tessary.Client.Game.City.Behaviors.Enter;

public sealed class SetDesaturationBehavior : AbstractEnterBehavior
{
    protected override void Show(CityEntityView view) => view.ShowDesaturate(true);

    protected override void Hide(CityEntityView view) => view.ShowDesaturate(false);
}
