namespace Tessary.Client.Game.Buildings.Entities;

public interface ICityEntitiesModel
{
    /// <summary>The own city, plots for sale included, in the order of arrival.</summary>
    IReadOnlyList<ICityEntity> CityEntities { get; }
}
