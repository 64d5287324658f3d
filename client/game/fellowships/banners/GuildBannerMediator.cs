using Tessary.Client.Core.Frame.Settings;

namespace Tessary.Client.Game.Fellowships.Banners;

public sealed class GuildBannerMediator : Component
{
    [Wired] private readonly Image? poleImage;
    [Wired] private readonly Image shapeImage = null!, symbolImage = null!;
    [Wired] private readonly Button? button;
    [Wired] private readonly bool showPole = true;

    public void SetGuildBanner(GuildBanner banner, ISettings settings, Action? clickAction = null)
    {
        poleImage?.Node.SetActive(showPole);
        shapeImage.Sprite = settings.GetGuildBannerShapes()?.GetValue(banner.Shape);
        shapeImage.Color = ColorOf(banner.ShapeColor, settings);
        symbolImage.Sprite = settings.GetGuildBannerSymbols()?.GetValue(banner.Symbol);
        symbolImage.Color = ColorOf(banner.SymbolColor, settings);
        SetClickAction(clickAction);
    }

    public void SetClickAction(Action? action)
    {
        if (button is null)
            return;
        button.RemoveAllListeners();
        button.Interactable = action is not null;
        button.Clicked += action;
    }

    protected override void OnDestroy() => button?.RemoveAllListeners();

    private static Color ColorOf(GuildBannerColor color, ISettings settings) =>
        settings.GetGuildBannerColors()?.GetValue(color) ?? GuildBannerColors.ConvertIntToColor(color.BackendColor);
}
