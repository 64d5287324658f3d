/*
 * Gives the world map camera its own type, adding nothing to ICameraController.
 */
namespace Tessary.Client.Engine.Cameras;

public interface IWorldMapCameraController : ICameraController;
