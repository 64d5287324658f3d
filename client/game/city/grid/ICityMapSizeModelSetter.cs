namespace Tessary.Client.Game.City.Grid;

public interface ICityMapSizeModelSetter
{
    void SetSize(CityGridSizeVO size);
}
