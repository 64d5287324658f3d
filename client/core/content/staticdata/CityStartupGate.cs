using Tessary.Client.Core.Frame.Startup;

namespace Tessary.Client.Core.Content.StaticData;

/// <summary>
/// Holds data back until the city's start-up data has been processed. Data that is still held back at logout is discarded.
/// </summary>
internal sealed class CityStartupGate<T>
{
    private readonly Queue<T> waiting = new();
    private readonly Action<T> deliver;
    private bool isStartupProcessFinished;

    public CityStartupGate(CityStartupProcessedSignal processed, LogoutSignal logout, Action<T> deliver)
    {
        this.deliver = deliver;
        processed.Listen(OnCityStartupProcessed);
        logout.Listen(OnLogout);
    }

    public void Pass(T data)
    {
        if (isStartupProcessFinished)
            deliver(data);
        else
            waiting.Enqueue(data);
    }

    public void DropWaiting() => waiting.Clear();

    private void OnCityStartupProcessed()
    {
        isStartupProcessFinished = true;
        while (waiting.TryDequeue(out var data))
            deliver(data);
    }

    private void OnLogout()
    {
        isStartupProcessFinished = false;
        DropWaiting();
    }
}
