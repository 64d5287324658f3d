namespace Tessary.Client.Core.Accounts.Screen;

/// <summary>The list of countries, and with them languages, over a screen that has other things to do.</summary>
public sealed class MarketChooser : Component
{
    [Wired] private readonly Node marketSelectionOpenPanel = null!;
    [Wired] private readonly Button openMarketSelectionButton = null!, selectMarketButton = null!;

    public bool IsOpen => marketSelectionOpenPanel.ActiveSelf;

    public void SetOpen(bool isOpen) => marketSelectionOpenPanel.SetActive(isOpen);

    protected override void OnStart()
    {
        openMarketSelectionButton.Clicked += () => SetOpen(true);
        selectMarketButton.Clicked += () => SetOpen(false);
    }
}
