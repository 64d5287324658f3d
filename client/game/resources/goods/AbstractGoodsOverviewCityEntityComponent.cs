/*
 * Base for building dialogs that display goods. Init finds the building's setup and passes it to
 * the subclass's SetupUI, which fills its containers through SpawnResourceRow; SpawnSlot then
 * picks the template and the info for each good. Resource and cap signals lead to
 * OnAmountsChanged, which by default runs Init again, so SetupUI has to tolerate repeated calls.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Buildings.Windows;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Resources.Goods;

/// <summary>Shows the goods that <see cref="ResourceSetups"/> lists for the building, arranged in rows and groups.</summary>
public abstract class AbstractGoodsOverviewCityEntityComponent : BaseCityEntityDialogComponent
{
    [Wired] private readonly Template goodTemplate = null!, sentientGoodTemplate = null!, ascendedGoodTemplate = null!;
    [Wired] private readonly Template provisionTemplate = null!, spaceTemplate = null!;
    [Inject] private readonly ISettings settings = null!;

    [field: Inject] protected IGoodsInfoDataProvider GoodsInfos { get; private set; } = null!;

    [field: Inject] protected IResourceModelDataProvider Resources { get; private set; } = null!;

    protected override void Init()
    {
        // Missing settings and a missing setup end in the same report, and SetupUI isn't called.
        if (settings.GetResourceSetups()?.GetResourceSetupForBuilding(CityEntity) is { } setup)
            SetupUI(setup);
        else
            ErrorTracking.RecordException(
                "NoResourceSetup", $"There is no setup for building '{CityEntity.CityEntityConfig.Id}'");
    }

    protected abstract void SetupUI(IResourceSetup setup);

    /// <summary>
    /// Called instead of showing a good if the player has not unlocked the good yet. Subclasses can show an empty cell.
    /// </summary>
    protected virtual void HandleNullTemplate(Node container)
    {
    }

    /// <summary>Replaces the contents of the container with a row of goods.</summary>
    protected void SpawnResourceRow(IResourceRow row, Node container)
    {
        // Iterates over a copy, so that destroying children can't disturb the loop.
        foreach (var child in container.Children.ToArray())
            child.DestroyNow();
        foreach (var (index, group) in row.ResourceGroups.Index())
        {
            // Spacers stand only between groups: three groups get two of them.
            if (index > 0)
                spaceTemplate.Instantiate(container);
            foreach (var name in group.Resources)
                SpawnSlot(name, container);
        }

        // Hides the container if the row has no groups or all its groups are empty, even though
        // spacers may have been spawned.
        container.SetActive(row.ResourceGroups.Any(group => group.Resources.Count > 0));
    }

    protected virtual void OnAmountsChanged() => Init();

    private void SpawnSlot(string resourceName, Node container)
    {
        var type = ResourceType.GetResourceTypeForString(resourceName);
        // The first matching set wins, so a type in several sets counts as sentient first, then
        // ascended, then provision, and only then as an ordinary good. The default case leaves
        // both parts null.
        var (template, info) =
            IsIn(ResourceSetId.SENTIENT_GOODS)
                ? (sentientGoodTemplate, GoodsInfos.GetUnlockedGoodsInfo(type, ResourceCategory.SENTIENT))
            : IsIn(ResourceSetId.ASCENDED_GOODS)
                ? (ascendedGoodTemplate, GoodsInfos.GetUnlockedGoodsInfo(type, ResourceCategory.ASCENDED))
            : IsIn(ResourceSetId.PROVISIONS) ? (provisionTemplate, GoodsInfos.GetProvisionGoodInfo(type))
            : IsIn(ResourceSetId.GOOD_RESOURCES) ? (goodTemplate, GoodsInfos.GetGoodsInfo(type))
            : default;
        // The template is checked before the info, because an unhandled type has neither. A null
        // info with a template means a known kind of good that can't be shown yet, which goes to
        // the hook for subclasses.
        if (template is null)
            ErrorTracking.RecordException("UnhandledResourceType", $"The resource type {type} is not handled by this system");
        else if (info is null)
            HandleNullTemplate(container);
        else
            template.Instantiate<GoodsSlotView>(container).SetGoodsInfo(info);

        bool IsIn(ResourceSetId set) => Resources.IsResourceInResourceSet(type, set);
    }

    [Inject]
    private void Listen(ResourcesUpdateSignal resourcesUpdated, ResourcesUpdateCapSignal capsUpdated)
    {
        Subscribe(resourcesUpdated, _ => Refresh());
        Subscribe(capsUpdated, _ => Refresh());

        void Refresh()
        {
            // Changes signalled while the component isn't live are skipped, not queued.
            if (IsLive)
                OnAmountsChanged();
        }
    }
}
