namespace Tessary.Client.Engine.Ui.Images;

/// <summary>A component whose look follows a theme that a feature chooses.</summary>
public abstract class AbstractRefreshThemeSceneObject : SceneObjectWithSignalSubscriber;
