namespace Tessary.Client.Game.Buildings.Infos;

/// <summary>Shows one row of a building's stats.</summary>
public abstract class AbstractBuildingInfoView : Component
{
    /// <param name="row">The row to show.</param>
    /// <param name="rowIndex">The index of the row in the list. Hidden rows are counted too.</param>
    public abstract void SetBuildingInfo(IBuildingInfoRow row, int rowIndex);
}
