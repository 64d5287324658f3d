using Tessary.Client.Game.City;

namespace Tessary.Client.Engine.Cameras;

public interface ICityMapCameraController
{
    void SetCameraEnabled(bool isEnabled);

    void EnableCameraAndDoCityIntro(GridPosition target);
}
