namespace Tessary.Client.Game.Tutorial;

[Unbuilt]
public interface ITutorialModelSetter
{
    void CacheStateAtSessionStart();
}
