/*
 * Writes one line of text, the stored amount and the capacity, for the resource type that a
 * subclass passes in. Injection stores the data provider and subscribes to two signals, and both
 * lead through OnChanged back to Init, which reads the values afresh. Injection must come before
 * Init, because Init uses the stored provider.
 */
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Resources.Tooltips;

/// <summary>Shows the stored amount and the capacity. Numbers below a million are written in full.</summary>
public abstract class AbstractStorageContentMediator(ResourceType type) : TooltipContentMediator
{
    private const int KILO_THRESHOLD = 1_000_000;

    [Wired] private readonly Text storageText = null!;

    private IResourceModelDataProvider resources = null!;

    public override void Init()
    {
        var amount = resources.GetResourceByType(type);
        // A type without a cap gets a capacity of 0.
        var capacity = resources.GetCapForResource(type)?.Value ?? 0;
        storageText.Text = $"{amount.AsFormattedAmount(KILO_THRESHOLD)} / {capacity.AsFormattedAmount(KILO_THRESHOLD)}";
    }

    [Inject]
    private void Initialize(IResourceModelDataProvider resources, ResourcesUpdateSignal updated, ResourcesUpdateCapSignal caps)
    {
        this.resources = resources;
        Subscribe(updated, OnChanged);
        Subscribe(caps, OnChanged);
    }

    private void OnChanged(List<ResourceType> changed)
    {
        // The signals carry every changed type, so changes to other resources are ignored here.
        if (changed.Contains(type))
            Init();
    }
}

public sealed class CoinStorageContentMediator() : AbstractStorageContentMediator(ResourceType.MONEY);

public sealed class SupplyStorageContentMediator() : AbstractStorageContentMediator(ResourceType.SUPPLIES);
