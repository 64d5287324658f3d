namespace Tessary.Client.Engine.Ui.Effects;

/// <summary>Winds a figure's animation forward by up to that many seconds, so that copies run out of step.</summary>
public sealed class SkeletalGraphicRandomStartTime : Component
{
    [Wired] private readonly int randomFactor = 100;
    [Wired] private readonly SkeletalAnimation skeletonGraphic = null!;

    protected override void OnStart() => skeletonGraphic.Advance(Stage.Get<RandomSource>().Value() * randomFactor);
}
