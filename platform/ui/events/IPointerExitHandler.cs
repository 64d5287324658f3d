namespace Tessary.Platform.Ui.Events;

/// <summary>The mouse or finger left the node and all below it, or the finger was lifted.</summary>
public interface IPointerExitHandler
{
    void OnPointerExit(PointerEvent pointer);
}
