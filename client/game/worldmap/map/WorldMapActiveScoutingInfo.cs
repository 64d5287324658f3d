using Tessary.Client.Engine.Ui.Progress;

namespace Tessary.Client.Game.WorldMap.Map;

/// <summary>The scout's progress bar, shown above the province that is being scouted.</summary>
public sealed class WorldMapActiveScoutingInfo : Component
{
    [Wired] private readonly ProgressComponent progressComponent = null!;
    [Wired] private readonly Image iconImage = null!;

    public void UpdateTime(int remainingSeconds) => progressComponent.RemainingValue = remainingSeconds;

    public void SetTotalTime(int totalSeconds) => progressComponent.TotalValue = totalSeconds;

    public void SetIcon(Sprite? sprite) => iconImage.Sprite = sprite;
}
