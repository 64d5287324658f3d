namespace Tessary.Platform.Ui.Events;

/// <summary>A press began and ended on the node.</summary>
public interface IPointerClickHandler
{
    void OnPointerClick(PointerEvent pointer);
}
