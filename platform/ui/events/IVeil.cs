namespace Tessary.Platform.Ui.Events;

/// <summary>
/// A component whose node covers others for a while to keep clicks off them. To the user, what is under it counts as still seen.
/// </summary>
public interface IVeil;
