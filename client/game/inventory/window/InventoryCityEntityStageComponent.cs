namespace Tessary.Client.Game.Inventory.Window;

/// <summary>Shows the stage of an evolving building. Hidden for other buildings.</summary>
public sealed class InventoryCityEntityStageComponent : Component
{
    [Wired] private readonly Image icon = null!;
    [Wired] private readonly Text stage = null!;

    public void Setup(Sprite? sprite, int? evolveStage)
    {
        Node.SetActive(evolveStage is not null);
        stage.Text = evolveStage?.ToString() ?? "";
        icon.Sprite = sprite;
        icon.Node.SetActive(sprite is not null);
    }
}
