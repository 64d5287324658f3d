using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Buildings.Entities;

namespace Tessary.Client.Game.Buildings.Windows;

/// <summary>A tab of a building's window. It passes the building to all components in the tab's template.</summary>
public class BaseCityEntityContent : AbstractContent<ICityEntity>
{
    /// <summary>Null until the window has set the building.</summary>
    protected ICityEntity CityEntity { get; private set; } = null!;

    protected override void UpdateUIWithData(ICityEntity entity)
    {
        CityEntity = entity;
        foreach (var component in Node.GetAllInChildren<BaseCityEntityDialogComponent>(includeInactive: true))
            component.InitWithEntity(entity, ParentMediator!);
    }
}
