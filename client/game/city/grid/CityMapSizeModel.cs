using Tessary.Api.Records;

namespace Tessary.Client.Game.City.Grid;

/// <summary>The size of the whole map in cells, including locked land. It is 0 until the start-up data has arrived.</summary>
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
