using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Game.Events;

internal static class EventWindows
{
    /// <summary>For a window that has nothing to show without its event: it closes when that is over.</summary>
    public static void CloseWithEvent(this AbstractContent content, SeasonalEventFinishedSignal finished, string eventType) =>
        content.Subscribe(finished, over =>
        {
            if (over.Type == eventType)
                content.Close();
        });
}
