/*
 * Shows the rune circle and, while the rune phase is in progress, how many matching runes the
 * player owns. SetupView passes the wonder to the circle and remembers the rune type. The resource
 * signal then refreshes only the icon and amount, and only if that type has changed.
 */
using Tessary.Client.Game.Buildings.Wonders.Panel;
using Tessary.Client.Game.Buildings.Wonders.Runes;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Wonders.Cards;

public sealed class AncientWonderCardRunePhaseMediator : AncientWonderCardSubMediator
{
    [Wired] private readonly RuneCircleMediator runeCircleMediator = null!;
    [Wired] private readonly AncientWonderAvailableRunesView runePhaseShardView = null!;

    [Inject] private readonly IResourceModelDataProvider resources = null!;

    private ResourceType? runeType;

    protected override void SetupView()
    {
        runeCircleMediator.Initialize(Config.BaseEntityName);
        runeType = Phase?.ShardResourceType;
        // The pattern also fails for a null phase. Once the rune phase is complete, the view in
        // AncientWonderCardFrontsideMediator takes over.
        runePhaseShardView.Node.SetActive(
            Phase is IRunesPhase { PhaseStatus: PhaseStatus.Progress } && !IsAtMaximumLevel && !IsInConstruction);
        ShowRunes();
    }

    [Inject]
    private void Initialize(ResourcesUpdateSignal resourcesUpdated) => Subscribe(resourcesUpdated, changed =>
    {
        if (runeType is not null && changed.Contains(runeType))
            ShowRunes();
    });

    private void ShowRunes()
    {
        // Without a phase there is no rune type, so the amount is 0 and the resources are not
        // asked.
        runePhaseShardView.SetRunesIcon(runeType);
        runePhaseShardView.SetRuneAmount(runeType is null ? 0 : resources.GetResourceByType(runeType));
    }
}
