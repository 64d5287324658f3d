/*
 * Fills one tab of the help window from the screen key it gets as data. The key finds the screen,
 * whose sub type names the pictures, and the tab, which supplies the texts. Each picture is
 * checked against the asset manifest before it is loaded, and the nodes of missing pictures are
 * switched off. The window closes when one of two event signals arrives.
 */
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.City.Views.Looks;
using Tessary.Client.Game.Events;

namespace Tessary.Client.Game.Hud.Help;

/// <summary>One tab of a help screen. Pictures that are missing from the asset bundle are left out.</summary>
public sealed class HelpWindowContent : AbstractContent<string>
{
    /// <summary>
    /// Counts from 1, as picture names do: it is the first tab, whose backgrounds serve tabs
    /// without their own.
    /// </summary>
    private const int FALLBACK_TAB_INDEX = 1;
    private const string Bundle = "help_screens", TAB_NAME = "tab", BACKGROUND_NAME = "background",
        INSTRUCTION_NAME = "instruction",
        SINGLE_BG_NAME = "singleBG";

    [Wired] private readonly Text? headline, description;
    [Wired] private readonly List<Text> instructions = null!;
    [Wired] private readonly List<Image> backgrounds = null!, tabImages = null!;
    [Wired] private readonly Image singleBg = null!;

    [Inject] private readonly IHelpScreenStaticDataProvider helpScreens = null!;
    [Inject] private readonly IAllAssetsProvider assets = null!;

    protected override void UpdateUIWithData(string data)
    {
        // TabIndex counts from 0 and picture names from 1, hence the + 1.
        if (helpScreens.GetHelpScreenData(data) is { } screen)
            ShowPictures(screen.SubType, TabIndex + 1);
        if (helpScreens.GetTabData(data, TabIndex) is { } tab)
            ShowTexts(tab);
    }

    [Inject]
    private void Listen(CurrencyEventFinishedSignal currencyEventFinished, SeasonalEventFinishedSignal eventFinished)
    {
        Subscribe(currencyEventFinished, Close);
        Subscribe(eventFinished, _ => Close());
    }

    private void ShowPictures(string subType, int tab)
    {
        foreach (var (index, image) in tabImages.Index())
        {
            // For sub type "mana", the second tab and the first image, the full name is
            // "mana_tab2_instruction1".
            var picture = Load($"{TAB_NAME}{tab}_{INSTRUCTION_NAME}{index + 1}");
            image.Sprite = picture is null ? null : CityPictures.ForWindow(picture);
            image.PreserveAspect = true;
            // Switches off the parent, so whatever surrounds the picture disappears with it.
            image.Node.Parent!.SetActive(image.Sprite is not null);
        }

        // Must be settled before the loop below, which leaves out the separate backgrounds when
        // there is a single one.
        singleBg.Sprite = Load($"{TAB_NAME}{tab}_{SINGLE_BG_NAME}") ?? Load($"{TAB_NAME}{FALLBACK_TAB_INDEX}_{SINGLE_BG_NAME}");
        singleBg.Node.SetActive(singleBg.Sprite is not null);
        foreach (var (index, image) in backgrounds.Index())
        {
            var name = $"{BACKGROUND_NAME}{index + 1}";
            // Tries the name shared by all tabs, then this tab's, then the first tab's:
            // "mana_background1", "mana_tab2_background1", "mana_tab1_background1".
            image.Sprite = singleBg.Sprite is not null
                ? null
                : Load(name) ?? Load($"{TAB_NAME}{tab}_{name}") ?? Load($"{TAB_NAME}{FALLBACK_TAB_INDEX}_{name}");
            image.Node.SetActive(image.Sprite is not null);
        }

        Sprite? Load(string name) => assets.IsAssetInManifest($"{subType}_{name}", Bundle, subType)
            ? assets.GetUISprite($"{subType}_{name}", Bundle, subType)
            : null;
    }

    private void ShowTexts(HelpTabData tab)
    {
        foreach (var (index, text) in instructions.Index())
        {
            // Fields without an instruction are emptied and hidden; instructions beyond the number
            // of fields are not shown.
            text.Text = tab.Instructions.ElementAtOrDefault(index) ?? "";
            text.Node.SetActive(text.Text != "");
        }

        headline?.Text = tab.Headline ?? "";
        description?.Text = tab.Description ?? "";
    }
}
