/*
 * Adapts the general constraint camera to the adventure map, with its own zoom limit and a fixed
 * target for animated movements. The map mediator injects it through the interface and supplies
 * the bounds and the camera.
 */
using Tessary.Client.Engine.Cameras;
using Tessary.Client.Engine.Input;

namespace Tessary.Client.Game.Fellowships.Adventures;

public interface IFellowshipAdventureMapCameraController : IConstraintCameraController<Vector2>;

public sealed class FellowshipAdventureMapCameraController(
    IInputController input, MoveCityCameraSignal moveCamera, IScriptedPlay script)
    : ConstraintCameraController<Vector2>(input, moveCamera, script), IFellowshipAdventureMapCameraController
{
    protected override float ZoomFarthest => 8;

    /// <summary>All animated camera movements on this map lead to its centre.</summary>
    protected override Vector2 GetTargetPosition(Vector2 position) => Vector2.Zero;
}
