namespace Tessary.Client.Game.Hud.SidePanels;

/// <summary>A handle with an arrow, which points in the direction in which the panel will move.</summary>
public sealed class SpireProgressPanelHandleMediator : SidePanelHandleMediator
{
    [Wired] private readonly float handleAnimationTime = 0.2f;

    public void SetHandleOpen() => HandleImage.Node.TweenScaleX(1, handleAnimationTime);

    public void SetHandleClose() => HandleImage.Node.TweenScaleX(-1, handleAnimationTime);
}
