using Tessary.Api.Records;

namespace Tessary.Client.Game.City.Grid;

/// <summary>The whole map in cells, locked or not; empty before the start-up data.</summary>
public interface ICityMapSizeModel
{
    int GetWidth();

    int GetHeight();
}

public interface ICityMapSizeModelSetter
{
    void SetSize(CityGridSizeVO size);
}

public sealed class CityMapSizeModel : InvalidatableModel, ICityMapSizeModel, ICityMapSizeModelSetter
{
    private int width, height;

    public int GetWidth() => width;

    public int GetHeight() => height;

    public void SetSize(CityGridSizeVO size) => (width, height) = (size.width, size.height);

    public override void Invalidate() => width = height = 0;
}
