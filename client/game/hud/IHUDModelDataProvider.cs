namespace Tessary.Client.Game.Hud;

public interface IHUDModelDataProvider
{
    Node? SpireOnCityMap { get; }
}
