using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Wonders.Runes;

/// <summary>
/// Shows the player's broken shards. They glow for a moment when the player gains one, and all the time while there are enough of
/// them to make a rune.
/// </summary>
public sealed class BrokenShardsMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly BrokenShardView[] brokenShardViews = [];
    [Wired] private readonly Animator animator = null!;

    [Inject] private readonly IResourceModelDataProvider resources = null!;

    public void ShowForgeBrokenShardsAnimation() => Glow();

    protected override void OnStart() => Show(animated: false);

    [Inject]
    private void Initialize(ResourcesUpdateSignal resourcesUpdated) => Subscribe(resourcesUpdated, changed =>
    {
        if (!changed.Contains(ResourceType.BROKEN_SHARDS))
            return;
        Show(animated: true);
        if (resources.GetResourceByType(ResourceType.BROKEN_SHARDS) is > 0 and < AncientWonderConstants.MAX_BROKEN_SHARDS)
            Glow();
    });

    private void Glow() => animator.PlayTrigger(this, "GlowTrigger");

    private void Show(bool animated)
    {
        var amount = resources.GetResourceByType(ResourceType.BROKEN_SHARDS);
        foreach (var (index, view) in brokenShardViews.Index())
            view.SetShown(index < amount, animated);
        animator.SetBool("glowing", amount >= AncientWonderConstants.MAX_BROKEN_SHARDS);
    }
}
