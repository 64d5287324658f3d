/*
 * Fixes the position type to Vector2, where the city map takes grid cells.
 */
namespace Tessary.Client.Engine.Cameras;

public interface IFellowshipAdventureMapCameraController : IConstraintCameraController<Vector2>;
