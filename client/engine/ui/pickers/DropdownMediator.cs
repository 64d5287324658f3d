using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Engine.Ui.Pickers;

/// <summary>Fills the items of a drop-down list each time the list opens. Belongs on the parent node of the items.</summary>
public abstract class DropdownMediator<T> : Component
{
    /// <summary>Returns the data for each item of the drop-down list, in the same order.</summary>
    protected abstract IReadOnlyList<T> GetViewOptions();

    protected override void OnStart()
    {
        // An open drop-down list is a copy of its template, and copying a node does not inject dependencies.
        DialogHelper.Inject(this);
        foreach (var (option, item) in GetViewOptions().Zip(Node.Children.Skip(1)))
            item.Require<DropdownItemView<T>>().Setup(option);
    }
}
