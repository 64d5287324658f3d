using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Buildings.Effects;

namespace Tessary.Client.Game.Buildings.Entities;

public interface ICityEntitiesModelSetters
{
    /// <summary>Updates the record's entity or adds one; none if both it and its configuration are unknown.</summary>
    ICityEntity? UpdateCityEntity(CityMapEntityVO vo, bool updateEventRequired);

    /// <summary>Replaces the whole city, and announces it once instead of entity by entity.</summary>
    void CleanAndUpdateEntities(List<CityMapEntityVO>? voList);

    /// <summary>Starts a construction that the server has yet to confirm.</summary>
    ICityEntity CreateNewEntity(ICityEntityConfig entityConfig, GridPosition position);

    void AddCityEntity(ICityEntity entity);

    void RemoveCityEntity(int id);

    /// <summary>Also finds an entity that has no id yet.</summary>
    void RemoveCityEntity(ICityEntity entity);

    /// <summary>Removes a building before the server has taken it. Records of it that are under way do not bring it back.</summary>
    void SellCityEntity(ICityEntity entity);

    /// <summary>The next record of the building, if there is one, brings it back.</summary>
    void TakeBackSale(int id);

    /// <summary>Moves, adds and removes the plots for sale until there is one at each of the cells.</summary>
    void RearrangeExpansions(IReadOnlyList<GridPosition> positions);

    /// <summary>Starts no timer: the server's reply brings one.</summary>
    void StartProduction(ICityEntity entity, int productOption);

    /// <summary>Makes every change of state that is overdue.</summary>
    void RefreshAllStates();

    void HandleExpiringEffect(IEffect effect);

    void SetEntityInteractionDisabled(ICityEntity cityEntity, bool isDisabled);
}
