namespace Tessary.Client.Engine.Cameras;

public interface ICityMapCameraController : IConstraintCameraController<GridPosition>
{
    /// <summary>The lowest first; a live list.</summary>
    IReadOnlyList<Camera> GetDepthSortedCameras();

    /// <summary>Cameras that move and zoom as one, led by the first. They all take the starting zoom.</summary>
    void SetCameras(params Camera[] cameras);

    /// <summary>To the spire on the map, if the city shows one.</summary>
    void PanToSpire();

    /// <summary>Flies in from the farthest zoom to that cell.</summary>
    void EnableCameraAndDoCityIntro(GridPosition target);
}
