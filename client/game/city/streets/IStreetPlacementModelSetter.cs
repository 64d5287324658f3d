namespace Tessary.Client.Game.City.Streets;

public interface IStreetPlacementModelSetter
{
    /// <summary>Replaces whatever street is on the entity's cell.</summary>
    void AddStreet(ICityEntity entity);

    /// <summary>Clears the entity's cell.</summary>
    void RemoveStreet(ICityEntity entity);
}
