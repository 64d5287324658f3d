namespace Tessary.Platform.Ui.Events;

/// <summary>A press has begun. If the pointer moves far enough, a drag of this node will begin.</summary>
public interface IPotentialDragHandler
{
    void OnPotentialDrag(PointerEvent pointer);
}
