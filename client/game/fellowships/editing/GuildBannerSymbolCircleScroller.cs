using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Pickers;
using Tessary.Client.Game.Fellowships.Banners;

namespace Tessary.Client.Game.Fellowships.Editing;

public sealed class GuildBannerSymbolCircleScroller : SpriteCircleContentScroller<GuildBannerSymbol>
{
    [Inject] private readonly ISettings settings = null!;

    protected override Sprite? GetSpriteForValue(GuildBannerSymbol value) => settings.GetGuildBannerSymbols()?.GetValue(value);
}
