namespace Tessary.Client.Game.Events.Theater.Progress;

/// <summary>A bar that shows the player's progress towards the next grand prize of an event, in equal steps.</summary>
public interface ICurrencyEventProgressBar
{
    /// <summary>The number of steps shown as reached. During animations, the player's real progress can differ.</summary>
    int Progress { get; set; }

    int MaxProgress { get; }

    /// <summary>The elements that represent the steps. Empty if the bar has no separate elements.</summary>
    IReadOnlyList<AbstractTheaterEventProgressBarElementComponent> ProgressElements { get; }

    void Setup(int elementCount, int reachedElementCount, int collectedGrandPrizeCount);

    /// <summary>The position of a step within the bar. An index beyond the last step gives the last step's position.</summary>
    Vector2 GetProgressElementPosition(int index);

    /// <summary>The rotation of a step in degrees. An index beyond the last step gives the last step's rotation.</summary>
    float GetProgressElementRotation(int index);
}

public class CurrencyEventProgressBar : Component, ICurrencyEventProgressBar
{
    private int elementCount;

    public virtual int Progress { get; set; }

    public virtual int MaxProgress => elementCount;

    public virtual IReadOnlyList<AbstractTheaterEventProgressBarElementComponent> ProgressElements => [];

    public virtual void Setup(int elementCount, int reachedElementCount, int collectedGrandPrizeCount)
    {
        Progress = reachedElementCount;
        this.elementCount = elementCount;
    }

    public virtual Vector2 GetProgressElementPosition(int index) => default;

    public virtual float GetProgressElementRotation(int index) => 0;
}
