namespace Tessary.Platform.Ui.Events;

/// <summary>A press began that this node will get as a drag if it moves far enough.</summary>
public interface IPotentialDragHandler
{
    void OnPotentialDrag(PointerEvent pointer);
}
