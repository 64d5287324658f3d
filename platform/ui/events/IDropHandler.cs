namespace Tessary.Platform.Ui.Events;

/// <summary>A drag ended over the node; <see cref="PointerEvent.Dragged"/> says whose.</summary>
public interface IDropHandler
{
    void OnDrop(PointerEvent pointer);
}
