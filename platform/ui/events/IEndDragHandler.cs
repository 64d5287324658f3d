namespace Tessary.Platform.Ui.Events;

/// <summary>A drag of the node has ended. An <see cref="IDropHandler"/> under the pointer is called first.</summary>
public interface IEndDragHandler
{
    void OnEndDrag(PointerEvent pointer);
}
