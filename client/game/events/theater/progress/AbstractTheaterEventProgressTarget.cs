using Tessary.Client.Game.Events.RoyalPass;

namespace Tessary.Client.Game.Events.Theater.Progress;

/// <summary>A part of an event's window that shows the player's progress, such as a character on the bar.</summary>
public abstract class AbstractTheaterEventProgressTarget : SceneObjectWithSignalSubscriber
{
    public AbstractEventProgressMediator ProgressMediator { get; private set; } = null!;

    public IRoyalPassDataProvider RoyalPassDataProvider { get; private set; } = null!;

    protected ICurrencyEventProgressBar Bar => ProgressMediator.ProgressBar;

    public void Init(AbstractEventProgressMediator progressMediator, IRoyalPassDataProvider royalPassDataProvider)
    {
        ProgressMediator = progressMediator;
        RoyalPassDataProvider = royalPassDataProvider;
    }

    /// <summary>Shows the given progress. Called after the bar has been laid out.</summary>
    public abstract void SetupProgress(int currentProgress);

    public abstract void SetProgress(int currentProgress, int oldProgress, float animationTime);

    /// <summary>Shows the new progress after a grand prize was won and the bar started again from the beginning.</summary>
    public virtual void ResetProgress(int currentProgress, int oldProgress, float animationTime) =>
        SetProgress(currentProgress, oldProgress, animationTime);

    public virtual bool HasFinishedAnimation() => true;
}
