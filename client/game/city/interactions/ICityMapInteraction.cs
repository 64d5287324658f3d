using Tessary.Client.Game.City.Views;

namespace Tessary.Client.Game.City.Interactions;

/// <summary>
/// What the gestures on the map mean in one mode. Positions are screen pixels; the entity is the one under the finger.
/// </summary>
public interface ICityMapInteraction
{
    /// <summary>Undoes everything that entering set up.</summary>
    void Exit();

    /// <summary>The scene is going away: lets go of everything outside it, and touches nothing in it.</summary>
    void Destroy();

    /// <summary>The player wants to go back one step.</summary>
    void Cancel();

    /// <summary>
    /// Whether the building that is seen under the finger, roof included, goes before what stands on that cell.
    /// </summary>
    bool PicksByPicture(ICityEntity? onCell);

    void HandleJustPressed(ICityEntity? entity, Vector2 position);

    void HandleJustReleased(ICityEntity? entity);

    /// <summary>Comes in place of the release when the gesture ends as neither a tap nor a drop.</summary>
    void HandleInterrupted();

    /// <summary>Repeated while the finger rests.</summary>
    void HandleHeld(ICityEntity? entity, Vector2 position, float timeHeld);

    void HandlePanning(ICityEntity? entity, Vector2 lastPosition, Vector2 position);

    void SetCityViews(ICityMapView cityMapView, CityGrid cityGrid, Node uiContainer, CityTapholdSlider slider);

    void SetSelectionRestrictions(CityMapUserInteractionConstraints constraints);
}
