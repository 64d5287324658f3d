/*
 * Shows the player's stock of one shard type and keeps it current. UpdateShardType chooses the
 * type and draws count and icon; after that, a resource update that contains the type sets the
 * count again. A null type hides the node and makes later resource updates have no effect.
 */
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Wonders.Panel;

public sealed class AncientWonderAvailableRunesMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly AncientWonderAvailableRunesView availableRunesView = null!;
    [Wired] private readonly TextWithTitleTooltip textWithTitleTooltip = null!;

    [Inject] private readonly IResourceModelDataProvider resources = null!;

    /// <summary>
    /// Null until a type is set and while the display is hidden, so the resource handler must check
    /// it before it reads the stock.
    /// </summary>
    private ResourceType? shardResourceType;

    /// <summary>Shows how many rune shards of this type the player has. If the type is null, hides the display.</summary>
    public void UpdateShardType(ResourceType? type)
    {
        shardResourceType = type;
        Node.SetActive(type is not null);
        if (type is null)
            return;
        availableRunesView.SetRuneAmount(resources.GetResourceByType(type));
        availableRunesView.SetRunesIcon(type);
    }

    protected override void OnStart() => textWithTitleTooltip.SetParam(new TextWithTitleTooltipParams(
        this._("Runeshards"),
        this._(
            "AW|Use your excess Runeshards of this Ancient Wonder to immediately add Knowledge Points to its research progress.")));

    [Inject]
    private void Initialize(ResourcesUpdateSignal resourcesUpdated) => Subscribe(resourcesUpdated, changed =>
    {
        // Only the count is set here, because the icon depends on the type alone.
        if (shardResourceType is not null && changed.Contains(shardResourceType))
            availableRunesView.SetRuneAmount(resources.GetResourceByType(shardResourceType));
    });
}
