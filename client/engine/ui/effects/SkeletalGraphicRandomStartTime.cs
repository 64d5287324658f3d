namespace Tessary.Client.Engine.Ui.Effects;

/// <summary>Starts a figure's animation from a random pose, so that several copies of the figure do not move in step.</summary>
public sealed class SkeletalGraphicRandomStartTime : Component
{
    [Wired] private readonly int randomFactor = 100;
    [Wired] private readonly SkeletalAnimation skeletonGraphic = null!;

    protected override void OnStart() => skeletonGraphic.Advance(Stage.Get<RandomSource>().Value() * randomFactor);
}
