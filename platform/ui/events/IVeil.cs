namespace Tessary.Platform.Ui.Events;

/// <summary>
/// A component whose node covers others for a while to keep clicks off them. The user goes on knowing what lies underneath, so
/// that counts as seen once the node is gone.
/// </summary>
public interface IVeil;
