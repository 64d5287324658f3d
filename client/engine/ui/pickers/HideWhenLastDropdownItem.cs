namespace Tessary.Client.Engine.Ui.Pickers;

/// <summary>For the line that separates an item of a drop-down list from the next.</summary>
public sealed class HideWhenLastDropdownItem : Component
{
    protected override void OnStart()
    {
        if (Node.GetInParents<Toggle>()?.Node is { Parent: { } list } item)
            Node.SetActive(item != list.Children[^1]);
    }
}
