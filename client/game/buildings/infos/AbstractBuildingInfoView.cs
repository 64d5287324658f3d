namespace Tessary.Client.Game.Buildings.Infos;

/// <summary>Draws a row of a building's stats.</summary>
public abstract class AbstractBuildingInfoView : Component
{
    /// <param name="row">What it shows.</param>
    /// <param name="rowIndex">Its place among all rows, hidden ones included.</param>
    public abstract void SetBuildingInfo(IBuildingInfoRow row, int rowIndex);
}
