/*
 * Fills the encounter window from one ISpireEncounter and passes the same data on to the battle,
 * diplomacy and mystery chest parts. UpdateUIWithData does all the filling, and runs again when
 * SpireEncounterUpdatedSignal reports a change to the encounter on show. It also stores the point
 * and its reward chances in fields, from which the rewards button builds its own window.
 */
using System.Globalization;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Spire.Chests;
using Tessary.Client.Game.WorldMap.Encounters;

namespace Tessary.Client.Game.Spire.Map;

/// <summary>The window of an encounter. It shows the rewards, and the player chooses between battle and negotiation.</summary>
public sealed class SpireEncounterOverviewMediator : AbstractContent<ISpireEncounter>
{
    [Wired] private readonly SpireEncounterOverviewBattleMediator battle = null!;
    [Wired] private readonly SpireEncounterOverviewDiplomacyMediator diplomacy = null!;
    [Wired] private readonly MysteryChestChanceMediator mysteryChestChance = null!;
    [Wired] private readonly Button rewardDetailsButton = null!;
    [Wired] private readonly Image portraitImage = null!, chestImage = null!;
    [Wired] private readonly Text orbsText = null!, discountText = null!;
    [Wired] private readonly Node orbsContainer = null!, discountContainer = null!;

    [Inject] private readonly ISpireDataProvider spire = null!;
    [Inject] private readonly ISpireSpriteResolver sprites = null!;
    [Inject] private readonly IWeightedRewardModelDataProvider weightedRewards = null!;
    [Inject] private readonly IFellowshipProgressionDataProvider fellowship = null!;
    [Inject] private readonly IEncountersModelDataProvider encounters = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    /// <summary>
    /// Index of the encounter shown, which is also the id of its map point. It is 0 until the first
    /// data arrives, while point ids start at 1.
    /// </summary>
    private int point;
    private IReadOnlyList<IRewardChance> rewardChances = [];

    /// <summary>
    /// The handler reads rewardChances and point when it is clicked, not when it is attached, so it
    /// uses the latest data.
    /// </summary>
    protected override void SetupUI() => rewardDetailsButton.Clicked += () => openDialog.Execute(
        DialogConstants.SpireEncounterReward,
        new SpireEncounterRewardsOverviewData(rewardChances, sprites.GetDialogChest(point), ""));

    protected override void UpdateUIWithData(ISpireEncounter data)
    {
        point = data.Index;
        diplomacy.Setup(data);
        battle.Setup(data);
        mysteryChestChance.Setup(data);
        orbsContainer.SetActive(data.Orbs > 0 && fellowship.CanContributeToSpireProgress);
        orbsText.Text = data.Orbs.ToString(CultureInfo.CurrentCulture);
        chestImage.Sprite = sprites.GetDialogChest(point);
        portraitImage.Sprite = sprites.GetSpirePortrait(point);
        portraitImage.Node.SetActive(portraitImage.Sprite is not null);
        // Without a point config or a reward config the list is empty, so the rewards window still
        // opens, but without entries.
        rewardChances = weightedRewards.GetRewardConfigByRewardSubType(spire.GetSpireMapPointConfig(point)?.Reward)?.RewardChances
            ?? [];
        discountContainer.SetActive(data.HasDiscount);
        discountText.Text = $"{data.Discount}%";
    }

    [Inject]
    private void Initialize(SpireEncounterUpdatedSignal encounterUpdated) => Subscribe(encounterUpdated, () =>
    {
        // The signal brings no encounter with it, so the current one is read from the model. An
        // encounter at another point must not replace the one on show.
        if (encounters.SpireEncounter is { } encounter && encounter.Index == point)
            UpdateUIWithData(encounter);
    });
}
