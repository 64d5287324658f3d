namespace Tessary.Platform.Ui.Events;

/// <summary>The mouse wheel turned over the node, or over a child node that does not handle the wheel itself.</summary>
public interface IScrollHandler
{
    void OnScroll(PointerEvent pointer);
}
