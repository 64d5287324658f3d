using Tessary.Client.Game.City.Views;

namespace Tessary.Client.Game.City.Behaviors.Select;

/// <summary>
/// Selects the tapped building. If the building is waiting for the server's answer, the tap only ends the current selection.
/// </summary>
public class SelectEntityBehavior(CitySelectEntityCommand select) : ISelectBehavior
{
    public virtual void Execute(CityEntityView view) =>
        select.Execute(view.CityEntity.IsInteractionDisabled ? null : view.CityEntity);
}
