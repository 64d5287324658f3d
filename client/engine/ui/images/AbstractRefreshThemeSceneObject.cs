namespace Tessary.Client.Engine.Ui.Images;

/// <summary>A component whose appearance depends on a feature's current theme.</summary>
public abstract class AbstractRefreshThemeSceneObject : SceneObjectWithSignalSubscriber;
