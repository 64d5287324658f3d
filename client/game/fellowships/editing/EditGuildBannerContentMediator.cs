using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Engine.Ui.Pickers;
using Tessary.Client.Game.Fellowships.Banners;

namespace Tessary.Client.Game.Fellowships.Editing;

public sealed class GuildBannerShapeCircleScroller : SpriteCircleContentScroller<GuildBannerShape>
{
    [Inject] private readonly ISettings settings = null!;

    protected override Sprite? GetSpriteForValue(GuildBannerShape value) => settings.GetGuildBannerShapes()?.GetValue(value);
}

public sealed class GuildBannerSymbolCircleScroller : SpriteCircleContentScroller<GuildBannerSymbol>
{
    [Inject] private readonly ISettings settings = null!;

    protected override Sprite? GetSpriteForValue(GuildBannerSymbol value) => settings.GetGuildBannerSymbols()?.GetValue(value);
}

/// <summary>Lets the player design a banner. Saving passes the banner to the window that edits the fellowship.</summary>
public sealed class EditGuildBannerContentMediator : AbstractContent<GuildBanner>
{
    [Wired] private readonly GuildBannerMediator preview = null!;
    [Wired] private readonly ButtonComponent randomButton = null!, saveButton = null!;
    [Wired] private readonly GuildColorView bannerColorView = null!, symbolColorView = null!;
    [Wired] private readonly GuildBannerShapeCircleScroller bannerShapeChoser = null!;
    [Wired] private readonly GuildBannerSymbolCircleScroller bannerSymbolChoser = null!;

    [Inject] private readonly ISettings settings = null!;
    [Inject] private readonly UpdateBannerDraftCommand updateBannerDraft = null!;

    private GuildBanner? edited;
    private bool shouldUpdateFromUiControls;

    protected override void SetupUI()
    {
        bannerColorView.SetColors(GuildBannerColor.ALL_COLORS, settings.GetGuildBannerColors());
        symbolColorView.SetColors(GuildBannerColor.ALL_COLORS, settings.GetGuildBannerColors());
        bannerShapeChoser.SetValues(GuildBannerShape.AllShapesInOrder);
        bannerSymbolChoser.SetValues(GuildBannerSymbol.AllSymbolsInOrder);
        bannerColorView.SetColorChangeListener(Compose);
        symbolColorView.SetColorChangeListener(Compose);
        bannerShapeChoser.SetOnChangeListener(Compose);
        bannerSymbolChoser.SetOnChangeListener(Compose);
        randomButton.OverwriteOnClickListener(() => UpdateUIWithData(GuildBanner.GetRandomBanner()));
        saveButton.OverwriteOnClickListener(() =>
        {
            if (edited is not null)
                updateBannerDraft.Execute(edited);
            Close();
        });
    }

    protected override void UpdateUIWithData(GuildBanner data)
    {
        shouldUpdateFromUiControls = false;
        bannerColorView.SetSelectedColor(data.ShapeColor);
        symbolColorView.SetSelectedColor(data.SymbolColor);
        bannerShapeChoser.SetValue(data.Shape);
        bannerSymbolChoser.SetValue(data.Symbol);
        shouldUpdateFromUiControls = true;
        Show(data);
    }

    private void Compose()
    {
        if (shouldUpdateFromUiControls)
            Show(new GuildBanner(
                bannerShapeChoser.GetValue()!, bannerColorView.GetSelectedColor(), bannerSymbolChoser.GetValue()!,
                symbolColorView.GetSelectedColor()));
    }

    private void Show(GuildBanner banner)
    {
        edited = banner;
        preview.SetGuildBanner(banner, settings);
    }
}
