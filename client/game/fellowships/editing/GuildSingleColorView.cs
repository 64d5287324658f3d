using Tessary.Client.Game.Fellowships.Banners;

namespace Tessary.Client.Game.Fellowships.Editing;

public sealed class GuildSingleColorView : Component
{
    [Wired] private readonly Image background = null!;

    [Wired]
    public Toggle Toggle { get; private set; } = null!;

    public GuildBannerColor Value { get; private set; }

    public void SetColor(GuildBannerColor value, Color look)
    {
        Value = value;
        background.Color = look;
    }
}
