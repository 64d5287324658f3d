namespace Tessary.Client.Game.Research;

public interface ITechTreeModelDataProvider
{
    string GetGameStateSceneName();
}
