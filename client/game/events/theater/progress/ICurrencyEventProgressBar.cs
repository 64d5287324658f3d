namespace Tessary.Client.Game.Events.Theater.Progress;

/// <summary>A bar that shows the player's progress towards the next grand prize of an event, in equal steps.</summary>
public interface ICurrencyEventProgressBar
{
    /// <summary>How many steps are shown as reached, which may lag behind what the player has.</summary>
    int Progress { get; set; }

    int MaxProgress { get; }

    /// <summary>Empty for a bar that is all of a piece.</summary>
    IReadOnlyList<AbstractTheaterEventProgressBarElementComponent> ProgressElements { get; }

    void Setup(int elementCount, int reachedElementCount, int collectedGrandPrizeCount);

    /// <summary>The position of a step within the bar; past the bar's end, that of the last step.</summary>
    Vector2 GetProgressElementPosition(int index);

    /// <inheritdoc cref="GetProgressElementPosition"/>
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
