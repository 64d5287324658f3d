namespace Tessary.Client.Game.City;

public interface ICityEntitiesModelSetters
{
    void SetEntityInteractionDisabled(ICityEntity entity, bool isDisabled);
}
