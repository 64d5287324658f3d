namespace Tessary.Platform.Ui.Events;

/// <summary>A press began on the node, or below it where nothing else takes presses.</summary>
public interface IPointerDownHandler
{
    void OnPointerDown(PointerEvent pointer);
}
