namespace Tessary.Platform.Ui.Events;

/// <summary>The wheel turned over the node, or below it where nothing else takes the wheel.</summary>
public interface IScrollHandler
{
    void OnScroll(PointerEvent pointer);
}
