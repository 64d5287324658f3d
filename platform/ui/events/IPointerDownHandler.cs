namespace Tessary.Platform.Ui.Events;

/// <summary>A press began on the node, or on a child node that does not handle presses itself.</summary>
public interface IPointerDownHandler
{
    void OnPointerDown(PointerEvent pointer);
}
