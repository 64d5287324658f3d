/*
 * Shows a list of resource rows and hides itself when there is nothing to show. SetResourceInfos
 * first collects the rows that exist below the container, then instantiates the missing ones, and
 * finally fills and shows or hides each row. The steps share singleResources, which is rebuilt on
 * every pass, so CalculateMissingResources must run before AddRows.
 */
namespace Tessary.Client.Game.Resources.Infos;

public interface IResourceContainerView
{
    void SetResourceInfos(IReadOnlyList<IResourceInfo>? infos);
}

/// <summary>A list of resources, such as costs. Uses the template's rows first, and adds more rows if needed.</summary>
public sealed class ResourceContainerView : Component, IResourceContainerView
{
    [Wired] private readonly Node resourcesContainer = null!;
    [Wired] private readonly Template? singleResourceTemplate;
    [Wired] private readonly Text? headline;

    private readonly List<ResourceSlotView> singleResources = [];

    // Null if this view was created without dependency injection.
    [field: Inject]
    private Container? Container { get; set; }

    /// <summary>Hides the view if there are no infos.</summary>
    public void SetResourceInfos(IReadOnlyList<IResourceInfo>? infos)
    {
        Node.SetActive(infos is { Count: > 0 });
        if (infos is not { Count: > 0 })
            return;
        // With 3 rows and 5 infos, 2 rows are added. With 3 rows and 2 infos, none is added and
        // the loop below hides the third.
        AddRows(CalculateMissingResources(infos));
        foreach (var (index, row) in singleResources.Index())
        {
            if (index < infos.Count)
                row.SetResourceInfo(infos[index]);
            row.Node.SetActive(index < infos.Count);
        }
    }

    /// <summary>Returns how many rows must be added to show all infos.</summary>
    public int CalculateMissingResources(IReadOnlyList<IResourceInfo> infos)
    {
        // Clearing first keeps rows from being listed twice, as the search finds the earlier ones
        // again.
        singleResources.Clear();
        CollectRows(resourcesContainer);
        return Math.Max(infos.Count - singleResources.Count, 0);
    }

    public void SetHeadlineText(string text) => headline?.Text = text;

    private void CollectRows(Node parent)
    {
        foreach (var child in parent.Children)
        {
            // The search does not go below a row, so a row nested in another row is not used.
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
            // Without a template, the existing rows are still filled and the surplus infos are not
            // shown.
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
                // The copy cannot show a resource, so it is removed. Further copies of the same
                // template would fail alike, so the loop ends.
                node.DestroyNow();
                return;
            }

            singleResources.Add(row);
        }
    }
}
