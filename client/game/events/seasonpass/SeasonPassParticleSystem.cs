/*
 * Gives a particle emitter the season's version of one wired picture, looked up once at start
 * through the sprite resolver. The theme type, folder and sprite name describe the same picture to
 * code that handles themed sprites by path.
 */
using Tessary.Client.Engine.Ui.Images;

namespace Tessary.Client.Game.Events.SeasonPass;

/// <summary>Particles with a picture in the style of the season.</summary>
public sealed class SeasonPassParticleSystem : AbstractRefreshThemeSceneObject, IThemedSpritePathHandler
{
    [Wired] private readonly ParticleEmitter uiParticleSystem = null!;
    [Wired] private readonly SeasonPassSprite spriteType = SeasonPassSprite.ParticlePetal;

    [Inject] private readonly ISeasonPassSpritesResolver sprites = null!;

    public string DebugInfo { get; set; } = "";

    public Type GetThemeType() => SeasonPassConstants.SeasonPassThemeType;

    public string GetPackedSubFolder() => SeasonPassConstants.SEASONPASS_FOLDER;

    public string GetSpriteName() => SeasonPassConstants.GetStringFromType(spriteType) ?? "";

    /// <summary>
    /// If no sprite is found, the emitter gets an empty list instead of a list with a null entry.
    /// </summary>
    protected override void OnStart() =>
        uiParticleSystem.Sprites = sprites.GetSprite(spriteType, isOptional: false) is { } sprite ? [sprite] : [];
}
