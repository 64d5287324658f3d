using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Buildings.Entities;

namespace Tessary.Client.Game.Buildings.Windows;

/// <summary>Shows one aspect of a building on a tab of its window.</summary>
public abstract class BaseCityEntityDialogComponent : SceneObjectWithSignalSubscriber
{
    private DelayedCall? tick;

    /// <summary>Null until <see cref="InitWithEntity"/>.</summary>
    protected ICityEntity CityEntity { get; private set; } = null!;

    protected AbstractWindowMediator ParentMediator { get; private set; } = null!;

    /// <summary>Whether a building is set, the tab is open, and the window is not closing.</summary>
    protected bool IsLive => CityEntity is not null && IsActiveAndEnabled && !ParentMediator.DialogData.IsClosing;

    public void InitWithEntity(ICityEntity cityEntity, AbstractWindowMediator parentMediator)
    {
        CityEntity = cityEntity;
        ParentMediator = parentMediator;
        StopTicking();
        Init();
    }

    /// <summary>Shows the building. Called again whenever the window switches to another building.</summary>
    protected abstract void Init();

    /// <summary>Calls <paramref name="update"/> immediately, and again every second. Replaces the previous update.</summary>
    protected void StartTicking(Action update)
    {
        StopTicking();
        tick = GameClock.OneSecondCall(() =>
        {
            if (IsLive)
                update();
        });
        update();
    }

    protected void StopTicking() => GameClock.RemoveDelayedCall(tick);

    protected override void OnDestroy()
    {
        StopTicking();
        base.OnDestroy();
    }
}
