namespace Tessary.Client.Core.Communication.Socket.Stomp;

/// <summary>
/// Watches the silence in one direction. It counts frame time, so that a stalled frame does not look like a dead link.
/// </summary>
internal sealed class StompHeartBeats(ICoroutineService coroutineService, Action? onHeartBeat, Action onTimeOut)
{
    private const int ConnectionLostTimeoutMargin = 5000;

    private readonly FrameTime time = Stage.Current.Time;
    private Routine? check;
    private double acknowledgedAt;
    private bool isBeatRaised;

    /// <summary>The two intervals of a "heart-beat" header, in milliseconds; 0, for none, where one cannot be read.</summary>
    public static (long Sends, long Expects) ParseHeartBeats(string? header) => header?.Split(',') is [var sends, var expects, ..]
        ? (long.TryParse(sends, out var first) ? first : 0, long.TryParse(expects, out var second) ? second : 0)
        : default;

    /// <summary>Watches with the longer of the two intervals, unless one side wants no heart-beats.</summary>
    public void Start(long offered, long wanted)
    {
        Stop();
        Acknowledge();
        if (offered > 0 && wanted > 0)
            check = coroutineService.StartCoroutine(Check(Math.Max(offered, wanted)));
    }

    public void Acknowledge()
    {
        acknowledgedAt = time.Elapsed;
        isBeatRaised = false;
    }

    public void Stop() => check?.Stop();

    private IEnumerator Check(double interval)
    {
        while (Silence() < interval + ConnectionLostTimeoutMargin)
        {
            if (!isBeatRaised && Silence() >= interval)
            {
                isBeatRaised = true;
                onHeartBeat?.Invoke();
            }

            yield return null;
        }

        onTimeOut();
    }

    private double Silence() => (time.Elapsed - acknowledgedAt) * 1000;
}
