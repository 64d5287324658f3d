namespace Tessary.Platform.Ui.Events;

/// <summary>The pointer moved in a drag that began on the node, or below it where nothing else takes drags.</summary>
public interface IDragHandler
{
    void OnDrag(PointerEvent pointer);
}
