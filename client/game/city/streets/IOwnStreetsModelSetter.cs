namespace Tessary.Client.Game.City.Streets;

public interface IOwnStreetsModelSetter : IStreetPlacementModelSetter
{
    /// <summary>A street that this one is dragged over comes back when it moves on.</summary>
    void MoveStreet(ICityEntity entity);

    /// <summary>Moves the street if its last change of position was one, and adds it otherwise.</summary>
    void UpdateStreet(ICityEntity entity);
}
