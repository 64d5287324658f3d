using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Events.SeasonPass;

/// <summary>The chests that the player can open with blessings. They are hidden while the player has no blessing.</summary>
public sealed class SeasonBlessingsChestsMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly SeasonBlessingsChestView[] chestViews = [];

    [Inject] private readonly IChestsDataProvider chests = null!;
    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly ISeasonPassDataProvider seasonPass = null!;
    [Inject] private readonly UpdateChestRotationCommand updateRotation = null!;
    [Inject] private readonly ChestRotationChangedSignal rotationChanged = null!;
    [Inject] private readonly OpenChestCommand openChest = null!;

    private bool isListening;

    public void Setup()
    {
        // Subscribes here and not in `OnStart`, because `OnStart` does not run while the node is hidden.
        if (!isListening)
            Subscribe(rotationChanged, Setup);
        isListening = true;
        if (seasonPass.GetActiveSeason() is not { } season)
            return;
        if (chests.GetChestRotation(season.SubType) is not null)
        {
            UpdateUi();
            return;
        }

        Node.SetActive(false);
        updateRotation.Execute(season);
    }

    public void UpdateUi()
    {
        var hasBlessing = resources.GetResourceByType(ResourceType.SEASON_BLESSING) > 0;
        Node.SetActive(hasBlessing);
        if (!hasBlessing)
            return;
        var rotation = chests.GetChestRotation(seasonPass.GetActiveSeason()?.SubType) ?? [];
        foreach (var (index, view) in chestViews.Index())
            view.Setup(rotation.ElementAtOrDefault(index), index, openChest.Execute);
    }
}
