namespace Tessary.Client.Game.City.Views.Blimps;

public enum BlimpType
{
    ScreenSpace,
    WorldSpace,
}
