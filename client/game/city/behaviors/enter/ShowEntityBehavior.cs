using Tessary.Client.Game.City.Views;

namespace Tessary.Client.Game.City.Behaviors.Enter;

/// <summary>For entities that are out of sight in most modes.</summary>
public sealed class ShowEntityBehavior : AbstractEnterBehavior
{
    protected override void Show(CityEntityView view) => view.Node.SetActive(true);

    protected override void Hide(CityEntityView view) => view.Node.SetActive(false);
}
