namespace Tessary.Platform.Ui.Events;

/// <summary>
/// A component whose node lies over others for a while to keep clicks off them. Nobody looks at it: the user goes on seeing what
/// is underneath.
/// </summary>
public interface IVeil;
