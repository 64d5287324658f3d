namespace Tessary.Platform.Ui.Events;

/// <summary>
/// A component whose node covers the UI for a while to block clicks, for example while the game waits for the server. UI elements
/// that appear under the pointer usually ignore clicks for a moment. But elements that were covered by a veil take clicks as soon
/// as the veil is gone, because the user already knows them.
/// </summary>
public interface IVeil;
