namespace Tessary.Client.Engine.Ui.Pickers;

/// <summary>An item that a <see cref="DropdownMediator{T}"/> fills.</summary>
public abstract class DropdownItemView<T> : Component
{
    public abstract void Setup(T option);
}
