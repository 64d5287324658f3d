namespace Tessary.Client.Engine.Ui.Pickers;

/// <summary>Hides its node in the last item of a drop-down list. Used for the line that separates two items.</summary>
public sealed class HideWhenLastDropdownItem : Component
{
    protected override void OnStart()
    {
        if (Node.GetInParents<Toggle>()?.Node is { Parent: { } list } item)
            Node.SetActive(item != list.Children[^1]);
    }
}
