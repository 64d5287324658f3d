namespace Tessary.Client.Game.Events;

public interface IEventIntroModelSetter
{
    /// <summary>One that is there already wins.</summary>
    void AddIntroData(EventIntroData data);
}
