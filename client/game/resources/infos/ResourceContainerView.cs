namespace Tessary.Client.Game.Resources.Infos;

public interface IResourceContainerView
{
    void SetResourceInfos(IReadOnlyList<IResourceInfo>? infos);
}

/// <summary>A list of costs, rewards or stocks. It uses the rows it finds, adds what is missing and hides the rest.</summary>
public sealed class ResourceContainerView : Component, IResourceContainerView
{
    [Wired] private readonly Node resourcesContainer = null!;
    [Wired] private readonly Template? singleResourceTemplate;
    [Wired] private readonly Text? headline;

    private readonly List<ResourceSlotView> singleResources = [];

    // Null in a copy of the view that was not injected. Its rows are not injected either.
    [field: Inject]
    private Container? Container { get; set; }

    /// <summary>Without infos the whole view is hidden.</summary>
    public void SetResourceInfos(IReadOnlyList<IResourceInfo>? infos)
    {
        Node.SetActive(infos is { Count: > 0 });
        if (infos is not { Count: > 0 })
            return;
        AddRows(CalculateMissingResources(infos));
        foreach (var (index, row) in singleResources.Index())
        {
            if (index < infos.Count)
                row.SetResourceInfo(infos[index]);
            row.Node.SetActive(index < infos.Count);
        }
    }

    /// <summary>How many more rows those infos would need.</summary>
    public int CalculateMissingResources(IReadOnlyList<IResourceInfo> infos)
    {
        singleResources.Clear();
        CollectRows(resourcesContainer);
        return Math.Max(infos.Count - singleResources.Count, 0);
    }

    public void SetHeadlineText(string text) => headline?.Text = text;

    private void CollectRows(Node parent)
    {
        foreach (var child in parent.Children)
        {
            if (child.Get<ResourceSlotView>() is { } row)
                singleResources.Add(row);
            else
                CollectRows(child);
        }
    }

    private void AddRows(int count)
    {
        for (var i = 0; i < count; i++)
        {
            if (singleResourceTemplate is not { } template)
            {
                Log.Warning($"{this} requested a template that was not referenced.");
                return;
            }

            var node = Container?.Instantiate(template, resourcesContainer) ?? template.Instantiate(resourcesContainer);
            node.LocalScale = Vector2.One;
            if (node.Get<ResourceSlotView>() is not { } row)
            {
                Log.Error("Could not find component to update resource.");
                node.DestroyNow();
                return;
            }

            singleResources.Add(row);
        }
    }
}
