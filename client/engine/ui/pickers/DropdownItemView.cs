namespace Tessary.Client.Engine.Ui.Pickers;

/// <summary>An item of a drop-down list. A <see cref="DropdownMediator{T}"/> fills the item.</summary>
public abstract class DropdownItemView<T> : Component
{
    public abstract void Setup(T option);
}
