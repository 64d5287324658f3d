/*
 * Draws a wonder's picture and its rune circle, through one of two entry points. Initialize
 * remembers a base name, so that Listen can refresh the circle with animation when that wonder's
 * phase changes. UpdateRunes shows a given config and phase once and clears the name. Both end in
 * Show, which decides whether the runes are visible and how large the picture is.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Wonders.Runes;

/// <summary>A wonder's picture in a circle of runes. For the player's own wonders, it updates automatically.</summary>
public sealed class RuneCircleMediator : SceneObjectWithSignalSubscriber
{
    // Without the runes, the picture is larger, so that it fills the whole circle.
    private const float ScaleWithoutRunes = 1.5f;

    [Wired] private readonly Image runeCircleBuildingView = null!;
    [Wired] private readonly RuneCircleRuneView runeCircleRuneView = null!;

    [Inject] private readonly IAncientWondersDataProvider wonders = null!;
    [Inject] private readonly ICityEntityConfigsModelDataProvider configs = null!;
    [Inject] private readonly ICityEntityTemplateResolver pictures = null!;
    [Inject] private readonly IResourceSpriteResolver sprites = null!;

    private string? entityBaseName;

    public void Initialize(string baseName)
    {
        entityBaseName = baseName;
        Refresh(animated: false);
    }

    /// <summary>Shows another player's wonder.</summary>
    public void UpdateRunes(ICityEntityConfig config, IPhase? phase)
    {
        // With no name stored, phase signals for the player's own wonders no longer match and
        // cannot overwrite this picture.
        entityBaseName = null;
        Show(config, phase, animated: false);
    }

    [Inject]
    private void Listen(PhaseUpdatedSignal phaseUpdated) => Subscribe(phaseUpdated, baseName =>
    {
        if (baseName == entityBaseName)
            Refresh(animated: true);
    });

    private void Refresh(bool animated)
    {
        var config = configs.GetCityEntityConfigForEntityBaseName(entityBaseName);
        if (config is null)
        {
            // Empties the circle so that the runes of a previously shown wonder do not remain.
            runeCircleRuneView.UpdateRunes(AncientWonderConstants.EMPTY_RUNES_MASK, animated: false);
            ErrorTracking.RecordException(
                "CityEntityConfigNotFound", $"The CityEntityConfig for entity base name {entityBaseName} could not be found");
            return;
        }

        // The config found by base name need not have the level of the built wonder, so the
        // existing wonder's config takes precedence. Show needs the real level for the picture and
        // the maximum level check.
        Show(wonders.GetExistingAncientWonder(config)?.CityEntityConfig ?? config, wonders.GetPhase(entityBaseName!), animated);
    }

    private void Show(ICityEntityConfig config, IPhase? phase, bool animated)
    {
        LoadSpriteForImageAfterSceneLoad(runeCircleBuildingView, () => pictures.GetStaticImageForCityEntity(config));
        // Null for a research phase or no phase; the mask then falls back to empty and nothing is
        // animated.
        var runes = phase as IRunesPhase;
        if (runes?.ShardResourceType is { } type)
            runeCircleRuneView.SetRune(sprites.GetSpriteForResource(type));
        runeCircleRuneView.UpdateRunes(
            runes?.RunesMask ?? AncientWonderConstants.EMPTY_RUNES_MASK, animated && runes is not null);
        // Only a completed runes phase dims the runes. Without a runes phase the pattern does not
        // match, and they get full opacity.
        runeCircleRuneView.SetActivity(runes is not { PhaseStatus: PhaseStatus.Complete });
        // The pattern reads as "phase is (null or IRunesPhase)". Runes are therefore hidden at the
        // maximum level and during research, and the picture is then scaled to 1.5 instead of 1.
        var showsRunes = !configs.IsMaxLevel(config) && phase is null or IRunesPhase;
        runeCircleRuneView.Node.SetActive(showsRunes);
        runeCircleBuildingView.Node.LocalScale = new Vector2(showsRunes ? 1 : ScaleWithoutRunes);
    }
}
