using Tessary.Client.Engine.Ui.Progress;

namespace Tessary.Client.Game.Hud.TopBar;

/// <summary>Shows knowledge points in up to two rows. The second row fills up once the first row is full.</summary>
public sealed class KnowledgePointProgressMediator : Component
{
    private const int MAX_KP_PER_ROW = 10;

    [Wired] private readonly ProgressBar? firstProgressBar, secondProgressBar;

    public void SetProgress(int progress)
    {
        Fill(firstProgressBar, progress);
        Fill(secondProgressBar, progress - MAX_KP_PER_ROW);
    }

    private static void Fill(ProgressBar? bar, int points)
    {
        bar?.MaxValue = MAX_KP_PER_ROW;
        bar?.Value = points;
    }
}
