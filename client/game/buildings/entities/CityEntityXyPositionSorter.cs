namespace Tessary.Client.Game.Buildings.Entities;

/// <summary>Orders entities by X, then by Y.</summary>
public sealed class CityEntityXyPositionSorter : IComparer<ICityEntity>
{
    public int Compare(ICityEntity? x, ICityEntity? y) =>
        (x?.Position.X, x?.Position.Y).CompareTo((y?.Position.X, y?.Position.Y));
}
