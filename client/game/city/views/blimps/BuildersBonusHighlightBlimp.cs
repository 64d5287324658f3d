namespace Tessary.Client.Game.City.Views.Blimps;

public sealed record BuildersBonusHighlightBlimp(Vector2 Position, Sprite? BuildersIcon) : IBuildersBonusHighlightBlimp
{
    public BlimpType BlimpType => BlimpType.WorldSpace;
}
