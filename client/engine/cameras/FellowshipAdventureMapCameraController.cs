/*
 * Adapts the constrained camera to a map where requested zooms and pans ignore the given position
 * and head for the world origin. Flights from MoveCityCameraSignal bypass GetTargetPosition and
 * keep their own target.
 */
using Tessary.Client.Engine.Input;
using Tessary.Client.Game.City;
using Tessary.Client.Game.Tutorial;

namespace Tessary.Client.Engine.Cameras;

public interface IFellowshipAdventureMapCameraController : IConstraintCameraController<Vector2>;

public sealed class FellowshipAdventureMapCameraController(
    IInputController input, MoveCityCameraSignal moveCamera, ITutorialModelDataProvider tutorial)
    : ConstraintCameraController<Vector2>(input, moveCamera, tutorial), IFellowshipAdventureMapCameraController
{
    /// <summary>
    /// A narrow map lowers this limit: bounds 24 wide at aspect 2 allow only 24 / 2 / 2 = 6.
    /// </summary>
    protected override float ZoomFarthest => 8;

    /// <summary>Every flight on this map leads to its middle.</summary>
    protected override Vector2 GetTargetPosition(Vector2 position) => Vector2.Zero;
}
