using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Pickers;
using Tessary.Client.Game.Fellowships.Banners;

namespace Tessary.Client.Game.Fellowships.Editing;

public sealed class GuildBannerShapeCircleScroller : SpriteCircleContentScroller<GuildBannerShape>
{
    [Inject] private readonly ISettings settings = null!;

    protected override Sprite? GetSpriteForValue(GuildBannerShape value) => settings.GetGuildBannerShapes()?.GetValue(value);
}
