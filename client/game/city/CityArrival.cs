/*
 * Sends the first requests after the city has loaded, starts the camera intro at the main hall
 * and, if needed, queues a warning about an outdated operating system.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Accounts.Versions;
using Tessary.Client.Core.Frame.ServerLog;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Errors;
using Tessary.Client.Game.City.Cameras;
using Tessary.Client.Game.City.Map;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Spire;
using Tessary.Client.Game.Tutorial;

namespace Tessary.Client.Game.City;

/// <summary>Runs once per login, when the city has loaded for the first time.</summary>
public sealed class CityArrival(
    GetPendingRewardsCommand getPendingRewards,
    TrackGameLoginCommand trackGameLogin,
    ICityMapCameraController camera,
    ICityModelDataProvider city,
    ISeasonalEventsModelDataProvider seasonalEvents,
    SpireGetDataCommand getSpireData,
    ITutorialModelDataProvider tutorial,
    IOperatingSystemDeprecationService deprecation,
    OpenDialogAsQueuedCommand queueDialog)
{
    public void Welcome(double loadSeconds, bool startsTutorial)
    {
        ManagedHeap.CollectAfterStart();
        getPendingRewards.Execute();
        // Convert.ToInt32 rounds to the nearest integer, and halves to the even one: 2.5 becomes 2
        // and 3.5 becomes 4.
        trackGameLogin.Execute(Convert.ToInt32(loadSeconds));
        camera.EnableCameraAndDoCityIntro(city.GetMainHallCenterPosition());
        // Spire data is requested only while a spire event is active.
        if (seasonalEvents.GetActiveSeasonalEventByType(SeasonalEventType.SPIRE) is not null)
            getSpireData.Execute();
        // A tutorial that is about to start or already running suppresses the warning for this
        // login. The dialog is queued rather than opened directly.
        if (!startsTutorial && !tutorial.IsTutorialCurrentlyActive && deprecation.IsDeprecated())
            queueDialog.Execute(DialogConstants.GenericErrorPopup, (ErrorPopupConfiguration)new OsDeprecationConfiguration());
    }
}
