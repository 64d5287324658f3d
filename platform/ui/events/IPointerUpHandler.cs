namespace Tessary.Platform.Ui.Events;

/// <summary>
/// A press that began on the node has ended, even if the pointer is elsewhere now. A press also ends for this node when the
/// pointer begins to drag another node.
/// </summary>
public interface IPointerUpHandler
{
    void OnPointerUp(PointerEvent pointer);
}
