/*
 * Sets the wired season picture once at start, with the base class's IsOptional deciding whether
 * it may be missing. The overrides describe the same picture by theme type, folder and name.
 */
using Tessary.Client.Engine.Ui.Images;

namespace Tessary.Client.Game.Events.SeasonPass;

/// <summary>An image that shows a picture of the current season.</summary>
public sealed class SeasonPassThemedImage : AbstractThemedImage
{
    [Wired] private readonly SeasonPassSprite spriteType;

    [Inject] private readonly ISeasonPassSpritesResolver sprites = null!;

    public override Type GetThemeType() => SeasonPassConstants.SeasonPassThemeType;

    public override string GetPackedSubFolder() => SeasonPassConstants.SEASONPASS_FOLDER;

    public override string GetSpriteName() => SeasonPassConstants.GetStringFromType(spriteType) ?? "";

    protected override void OnStart() => SetSprite(sprites.GetSprite(spriteType, IsOptional));
}
