namespace Tessary.Client.Game.WorldMap.Map;

/// <summary>Shows the difficulty of a province, and how many of its encounters the player has cleared.</summary>
public sealed class WorldMapInfoGoodView : Component
{
    // Added to the number of completed encounters, so that the progress bar is never empty.
    private const float ValueOffset = 0.44f;

    [Wired] private readonly Slider progressSlider = null!;
    [Wired] private readonly Text difficultyText = null!;
    [Wired] private readonly Image progressImage = null!;

    [Wired]
    public Image GoodIcon { get; private set; } = null!;

    public void UpdateDifficulty(string? title, Color color)
    {
        difficultyText.Text = title ?? "";
        difficultyText.Color = color;
    }

    public void UpdateProgress(int completedEncounters, int totalEncounters, Sprite? progressSprite)
    {
        if (progressSprite is not null)
            progressImage.Sprite = progressSprite;
        progressSlider.MaxValue = Math.Max(totalEncounters, 1);
        progressSlider.Value = completedEncounters + ValueOffset;
    }
}
