namespace Tessary.Platform.Ui.Events;

/// <summary>The mouse or a finger came over the node or something below it.</summary>
public interface IPointerEnterHandler
{
    void OnPointerEnter(PointerEvent pointer);
}
