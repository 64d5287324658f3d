namespace Tessary.Client.Game.Tutorial;

public interface ITutorialModelSetter
{
    void CacheStateAtSessionStart();
}
