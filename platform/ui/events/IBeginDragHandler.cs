namespace Tessary.Platform.Ui.Events;

/// <summary>A drag of the node has begun. The node must also have an <see cref="IDragHandler"/>.</summary>
public interface IBeginDragHandler
{
    void OnBeginDrag(PointerEvent pointer);
}
