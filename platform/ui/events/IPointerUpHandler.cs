namespace Tessary.Platform.Ui.Events;

/// <summary>A press that began here is over, wherever the pointer is now, or has turned into another node's drag.</summary>
public interface IPointerUpHandler
{
    void OnPointerUp(PointerEvent pointer);
}
