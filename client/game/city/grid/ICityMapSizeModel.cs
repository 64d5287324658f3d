namespace Tessary.Client.Game.City.Grid;

/// <summary>The whole map in cells, locked or not; empty before the start-up data.</summary>
public interface ICityMapSizeModel
{
    int GetWidth();

    int GetHeight();
}
