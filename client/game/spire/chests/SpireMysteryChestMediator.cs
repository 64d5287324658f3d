/*
 * Controls one chest place on the map. Setup fixes the location and draws it without animation;
 * later the chests-changed signal redraws it. A click on an unlocked chest sends the command to
 * open it, while a click on a locked one shows its possible rewards.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Spire.Map;
using static Tessary.Client.Game.Spire.Chests.SpireMysteryChestView;

namespace Tessary.Client.Game.Spire.Chests;

/// <summary>A place on the map where a mystery chest can appear.</summary>
public sealed class SpireMysteryChestMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly SpireMysteryChestView view = null!;

    [Inject] private readonly ISpireDataProvider spire = null!;
    [Inject] private readonly IWeightedRewardModelDataProvider weightedRewards = null!;
    [Inject] private readonly ISettings settings = null!;
    [Inject] private readonly ISpireSpriteResolver sprites = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly SpireOpenMysteryChestCommand openChest = null!;

    private int locationId;
    /// <summary>
    /// True from the click that opens the chest until the next UpdateChest. It stops further clicks
    /// from sending the command again.
    /// </summary>
    private bool isPending;

    public void Setup(int chestLocationId)
    {
        locationId = chestLocationId;
        Node.Position = settings.GetMysteryChestPosition(spire.GetAssetId(), chestLocationId);
        // Adds a handler without removing an earlier one, so Setup must run only once per object.
        view.OnClick += OnClick;
        UpdateChest(isInitial: true);
    }

    [Inject]
    private void Initialize(SpireMysteryChestsChangedSignal chestsChanged) =>
        Subscribe(chestsChanged, () => UpdateChest(isInitial: false));

    private void UpdateChest(bool isInitial)
    {
        isPending = false;
        var chest = spire.GetSpireMysteryChest(locationId);
        // Without a chest the old sprites stay in place, but the state below becomes Hidden.
        if (chest is not null)
            view.SetChestSprites(sprites.GetOpenMysteryChest(chest.Rarity), sprites.GetClosedMysteryChest(chest.Rarity));
        // A missing chest gives a null state, which reaches the default arm together with UNKNOWN.
        view.SetState(
            chest?.ChestState switch
            {
                MysteryChestState.LOCKED => MysteryChestViewState.Locked,
                MysteryChestState.UNLOCKED => MysteryChestViewState.Unlocked,
                _ => MysteryChestViewState.Hidden,
            },
            isInitial);
    }

    private void OnClick()
    {
        if (isPending || spire.GetSpireMysteryChest(locationId) is not { } chest)
            return;
        if (chest.ChestState == MysteryChestState.UNLOCKED)
        {
            // Both marks are set before the command runs. Set afterwards, they would overwrite the
            // result if the chests changed during the call.
            isPending = true;
            view.SetState(MysteryChestViewState.Pending, isInitial: false);
            openChest.Execute(locationId);
        }
        else if (chest.ChestState == MysteryChestState.LOCKED
                 && weightedRewards.GetRewardConfigByRewardSubType(chest.RewardId) is { } reward)
        {
            // Needs a reward config for the chest's RewardId; without one, the click does nothing.
            openDialog.Execute(DialogConstants.SpireEncounterReward, new SpireEncounterRewardsOverviewData(
                reward.RewardChances, sprites.GetMysteryChestIcon(chest.Rarity),
                this._("SPIRE|Open the gate to this area to be able to open the chest.")));
        }
    }
}
