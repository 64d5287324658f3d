/*
 * Gives both sides of the card the same button, because one configuration is built and applied to
 * each view. The base class stores Phase and Config before it calls SetupView, so every Setup
 * decides afresh whether the button is shown.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Game.City.BuildMenu;

namespace Tessary.Client.Game.Buildings.Wonders.Cards;

/// <summary>The button that builds or upgrades the wonder. Hidden while runes or knowledge points are missing.</summary>
public sealed class AncientWonderCardButtonMediator : AncientWonderCardSubMediator
{
    [Wired] private readonly ButtonComponent buttonFrontside = null!, buttonBackside = null!;

    [Inject] private readonly BuildingSlotConfigurationDataFactory dataFactory = null!;
    [Inject] private readonly BuildingSlotButtonConfigurationFactory buttonFactory = null!;

    protected override void SetupView()
    {
        // A wonder without a phase fails the pattern and gets no button. A completed phase is not
        // enough either while the wonder is at its maximum level or is being built or upgraded.
        var isShown = Phase is { PhaseStatus: PhaseStatus.Complete } && !IsAtMaximumLevel && !IsInConstruction;
        var button = isShown
            ? buttonFactory.CreateConfigurationForAncientWonder(dataFactory.CreateConfigForAncientWonder(Config), Config)
            : null;
        Show(buttonFrontside, button);
        Show(buttonBackside, button);
    }

    private static void Show(ButtonComponent view, BuildingSlotButtonConfiguration? button)
    {
        view.Node.SetActive(button is not null);
        // Without a configuration the view is only hidden. It keeps its old icon, text and click
        // handler until a later call overwrites them.
        if (button is null)
            return;
        view.SetIcon(button.ButtonIcon);
        view.SetText(button.ButtonText);
        view.SetStyle(button.ButtonStyle);
        view.SetButtonActive(button.ShouldActivateButton);
        view.OverwriteOnClickListener(button.ButtonOnClickHandler);
    }
}
