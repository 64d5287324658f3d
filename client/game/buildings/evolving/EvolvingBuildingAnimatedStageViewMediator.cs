/*
 * Cycles through the stage pictures of an evolving building. SetEvolutionBuilding collects the
 * pictures, shows one and schedules ShowNextSprite, which advances the index that
 * ShowCurrentSprite draws from. If there is a lawn, each picture is also scaled and placed to
 * stand on it. The scheduled call is removed when the building changes and when the object is
 * destroyed.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.City.Views;

namespace Tessary.Client.Game.Buildings.Evolving;

/// <summary>Shows the pictures of all stages of an evolving building, one after the other.</summary>
public sealed class EvolvingBuildingAnimatedStageViewMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Image buildingImage = null!;
    [Wired] private readonly float secondsDelayToNextImage = 1;

    /// <summary>The picture of a lawn under the building. The pivot of its node is the middle of the lawn.</summary>
    [Wired] private readonly Image? plinth;

    [Inject] private readonly IEvolvingBuildingsDataProvider evolving = null!;
    [Inject] private readonly ICityEntityTemplateResolver looks = null!;
    [Inject] private readonly ICityEntityConfigsModelDataProvider configs = null!;

    private List<Sprite> buildingSprites = [];
    private int currentSpriteIndex;
    private DelayedCall? delayedCall;

    public void SetEvolutionBuilding(string evolutionBuildingId)
    {
        List<Sprite> sprites = [.. GetStages(evolutionBuildingId).Select(looks.GetStaticImageForCityEntity)];
        // Without any picture, the previous building and its timer stay as they are. This also
        // keeps ShowNextSprite from dividing by zero.
        if (sprites.Count == 0)
            return;
        buildingSprites = sprites;
        ShowCurrentSprite();
        // Otherwise the earlier call would keep running beside the new one and the pictures would
        // change too often.
        GameClock.RemoveDelayedCall(delayedCall);
        delayedCall = GameClock.DelayCall(ShowNextSprite, secondsDelayToNextImage, false);
    }

    protected override void OnDestroy()
    {
        GameClock.RemoveDelayedCall(delayedCall);
        base.OnDestroy();
    }

    /// <summary>
    /// Runs lazily, while the caller builds its list. An unresolved id gives no stages and is
    /// reported.
    /// </summary>
    private IEnumerable<ICityEntityConfig> GetStages(string id)
    {
        if (configs.GetCityEntityConfigForEntityBaseName(id) is not { } config || evolving.GetConfiguration(id) is not { } stages)
        {
            ErrorTracking.RecordException(
                "CannotResolveEvoBuilding", $"Got evolutionBuildingId '{id}' but could not resolve it.");
            yield break;
        }

        // Stages count from 1 up to and including MaxStage. A missing one is reported and skipped,
        // so the others are still shown.
        for (var stage = 1; stage <= stages.MaxStage; stage++)
        {
            if (evolving.GetCityEntityAtEvolveStage(config, stage) is { } evolved)
                yield return evolved;
            else
                ErrorTracking.RecordException(
                    "EvoBuildingStageNotFound",
                    $"Could not find ICityEntityConfig for evo building id '{id}' entityConfig '{config}'.");
        }
    }

    private void ShowNextSprite()
    {
        currentSpriteIndex = (currentSpriteIndex + 1) % buildingSprites.Count;
        ShowCurrentSprite();
    }

    private void ShowCurrentSprite()
    {
        // The index is kept when the building changes and may lie beyond a shorter list. The next
        // step brings it back into range: from 4 with 3 pictures, it goes to 2.
        if (currentSpriteIndex >= buildingSprites.Count)
            return;
        var sprite = buildingSprites[currentSpriteIndex];
        buildingImage.Sprite = sprite;
        if (plinth is not null)
            StandOn(plinth.Node, sprite.Size);
    }

    // Places the building's picture on the lawn. In an isometric picture, the ground is twice as wide as high.
    private void StandOn(Node lawn, Vector2 picture)
    {
        const float Rim = 0.92f;
        // Takes the smaller of two scales: one fits the width to 92% of the lawn, the other fits
        // the part above the lawn's middle into the space left. For a 100 by 100 picture, a lawn
        // 200 wide at height 30 and a node 150 high, these are 1.84 and 1.6, so the picture
        // becomes 160 by 160.
        var size = picture * Math.Min(
            lawn.Size.X * Rim / picture.X, (Node.Size.Y - lawn.AnchoredPosition.Y) / (picture.Y - picture.X / 4));
        buildingImage.Node.SetSize(size);
        // Ground as wide as the picture is half as high, so its middle lies a quarter of the width
        // above the bottom edge. At 160 by 160, the picture moves up by 80 - 40 = 40.
        buildingImage.Node.AnchoredPosition = lawn.AnchoredPosition + new Vector2(0, size.Y / 2 - size.X / 4);
    }
}
