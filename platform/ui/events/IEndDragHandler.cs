namespace Tessary.Platform.Ui.Events;

/// <summary>The drag is over; this comes after the drop.</summary>
public interface IEndDragHandler
{
    void OnEndDrag(PointerEvent pointer);
}
