using Tessary.Client.Game.City.Views;

namespace Tessary.Client.Game.City.Behaviors.Select;

/// <summary>A building that waits for the server cannot be selected; a tap on it deselects.</summary>
public class SelectEntityBehavior(CitySelectEntityCommand select) : ISelectBehavior
{
    public virtual void Execute(CityEntityView view) =>
        select.Execute(view.CityEntity.IsInteractionDisabled ? null : view.CityEntity);
}
