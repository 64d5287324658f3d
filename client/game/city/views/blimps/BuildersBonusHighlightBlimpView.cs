namespace Tessary.Client.Game.City.Views.Blimps;

public sealed class BuildersBonusHighlightBlimpView : AbstractBlimpView<IBuildersBonusHighlightBlimp>
{
    [Wired] private readonly Image builderIcon = null!;

    public override void Setup(IBuildersBonusHighlightBlimp data, Canvas canvas)
    {
        base.Setup(data, canvas);
        builderIcon.Sprite = data.BuildersIcon;
    }
}
