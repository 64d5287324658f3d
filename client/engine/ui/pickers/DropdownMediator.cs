using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Engine.Ui.Pickers;

/// <summary>Sits on the parent of a drop-down list's items and fills them each time the list opens.</summary>
public abstract class DropdownMediator<T> : Component
{
    /// <summary>The data for the items of the drop-down list, in the order of its options.</summary>
    protected abstract IReadOnlyList<T> GetViewOptions();

    protected override void OnStart()
    {
        // The drop-down opens a copy of its list, and copying a node injects nothing.
        DialogHelper.Inject(this);
        foreach (var (option, item) in GetViewOptions().Zip(Node.Children.Skip(1)))
            item.Require<DropdownItemView<T>>().Setup(option);
    }
}
