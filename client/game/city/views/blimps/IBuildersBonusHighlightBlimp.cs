namespace Tessary.Client.Game.City.Views.Blimps;

public interface IBuildersBonusHighlightBlimp : IBlimp
{
    Sprite? BuildersIcon { get; }
}
