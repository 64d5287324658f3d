using Tessary.Client.Engine.Cameras;

namespace Tessary.Client.Game.Spire;

public interface ISpireCameraController : IConstraintCameraController<Vector2>
{
    /// <summary>To the first mystery chest, if there is one.</summary>
    void PanToAvailableMysteryChest();

    /// <summary>To the point that the player is at, or to the last of a spire that is done.</summary>
    void PanToAvailablePoint(float? animationTime = null);
}
