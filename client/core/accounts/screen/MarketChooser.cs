namespace Tessary.Client.Core.Accounts.Screen;

/// <summary>Opens and closes the list where a new player chooses a <see cref="Market"/>, and so the game's language.</summary>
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
