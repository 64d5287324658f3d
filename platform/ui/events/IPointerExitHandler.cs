namespace Tessary.Platform.Ui.Events;

/// <summary>The mouse or finger has left the node and all its descendants, or the finger was lifted.</summary>
public interface IPointerExitHandler
{
    void OnPointerExit(PointerEvent pointer);
}
