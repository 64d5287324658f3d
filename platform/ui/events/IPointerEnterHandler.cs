namespace Tessary.Platform.Ui.Events;

/// <summary>The mouse or a finger is now over the node or one of its descendants.</summary>
public interface IPointerEnterHandler
{
    void OnPointerEnter(PointerEvent pointer);
}
