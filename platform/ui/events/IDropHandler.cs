namespace Tessary.Platform.Ui.Events;

/// <summary>A drag ended over the node. <see cref="PointerEvent.Dragged"/> is the node that was dragged.</summary>
public interface IDropHandler
{
    void OnDrop(PointerEvent pointer);
}
