using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Game.Events;

internal static class EventWindows
{
    /// <summary>Closes the window as soon as an event of this type ends.</summary>
    public static void CloseWithEvent(this AbstractContent content, SeasonalEventFinishedSignal finished, string eventType) =>
        content.Subscribe(finished, over =>
        {
            if (over.Type == eventType)
                content.Close();
        });
}
