namespace Tessary.Platform.Ui.Events;

/// <summary>
/// A press that began on the node has ended, even if the pointer is elsewhere now. The press also ends when the user begins to
/// drag a list that contains the node.
/// </summary>
public interface IPointerUpHandler
{
    void OnPointerUp(PointerEvent pointer);
}
