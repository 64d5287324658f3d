/*
 * Fills the wired views with infos in order and hides the views left over: 2 infos on 4 views
 * leave the last 2 inactive.
 */
namespace Tessary.Client.Game.Resources.Infos;

/// <summary>Shows resources in a fixed number of slots.</summary>
public sealed class ResourceSlotMediator : Component
{
    [Wired] private readonly ResourceSlotView[] views = [];
    [Wired] private readonly Node? parent;

    public void UpdateResourceSlots(IReadOnlyList<IResourceInfo> infos, bool shouldHideIfNoneActive)
    {
        // Too many infos are reported but do not stop the update; those beyond the last view are
        // left out.
        if (infos.Count > views.Length)
        {
            ErrorTracking.RecordException(
                "NotEnoughViewsForResourceInfo",
                $"The building has more resource lines than its template offers. Wanted: {infos.Count}, Offered: {views.Length}");
        }

        foreach (var (index, view) in views.Index())
        {
            view.Node.SetActive(index < infos.Count);
            if (index < infos.Count)
                view.SetResourceInfo(infos[index]);
        }

        // Without the flag, the parent keeps whatever active state it had.
        if (shouldHideIfNoneActive)
            parent?.SetActive(infos.Count > 0 && views.Length > 0);
    }
}
