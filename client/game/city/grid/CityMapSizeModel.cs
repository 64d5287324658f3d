using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.City.Grid;

public sealed class CityMapSizeModel : InvalidatableModel, ICityMapSizeModel, ICityMapSizeModelSetter
{
    private int width, height;

    public int GetWidth() => width;

    public int GetHeight() => height;

    public void SetSize(CityGridSizeVO size) => (width, height) = (size.width, size.height);

    public override void Invalidate() => width = height = 0;
}
