namespace Tessary.Platform.Ui.Events;

/// <summary>The pointer has moved far enough; for nodes that also have an <see cref="IDragHandler"/>.</summary>
public interface IBeginDragHandler
{
    void OnBeginDrag(PointerEvent pointer);
}
