namespace Tessary.Platform.Ui.Events;

/// <summary>The pointer moved in a drag that began on the node, or on a child node that does not handle drags itself.</summary>
public interface IDragHandler
{
    void OnDrag(PointerEvent pointer);
}
