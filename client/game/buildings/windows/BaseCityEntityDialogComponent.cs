using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Buildings.Entities;

namespace Tessary.Client.Game.Buildings.Windows;

/// <summary>
/// Shows one aspect of a building on a tab. A tab that the player leaves is never shown again, so the component then stops
/// updating.
/// </summary>
public abstract class BaseCityEntityDialogComponent : SceneObjectWithSignalSubscriber
{
    private DelayedCall? tick;

    /// <summary>Null until <see cref="InitWithEntity"/>.</summary>
    protected ICityEntity CityEntity { get; private set; } = null!;

    protected AbstractWindowMediator ParentMediator { get; private set; } = null!;

    /// <summary>Whether it has a building, on the open tab of a window that is not closing.</summary>
    protected bool IsLive => CityEntity is not null && IsActiveAndEnabled && !ParentMediator.DialogData.IsClosing;

    public void InitWithEntity(ICityEntity cityEntity, AbstractWindowMediator parentMediator)
    {
        CityEntity = cityEntity;
        ParentMediator = parentMediator;
        StopTicking();
        Init();
    }

    /// <summary>Runs again for each building that the window steps to.</summary>
    protected abstract void Init();

    /// <summary>Runs the update now and then every second, in place of the one before.</summary>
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
