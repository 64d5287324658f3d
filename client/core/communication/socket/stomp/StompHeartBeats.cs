namespace Tessary.Client.Core.Communication.Socket.Stomp;

/// <summary>
/// Watches either the received messages or the sent heart-beats of a connection, and reports if there are none for too long. If
/// the game itself hangs, the time of the hang is mostly ignored.
/// </summary>
internal sealed class StompHeartBeats(ICoroutineService coroutineService, Action? onHeartBeat, Action onTimeOut)
{
    private const int ConnectionLostTimeoutMargin = 5000;

    private readonly FrameTime time = Stage.Current.Time;
    private Routine? check;
    private double acknowledgedAt;
    private bool isBeatRaised;

    /// <summary>
    /// Reads the two intervals of a "heart-beat" header, in milliseconds. Unreadable intervals are 0, which means no heart-beats.
    /// </summary>
    public static (long Sends, long Expects) ParseHeartBeats(string? header) => header?.Split(',') is [var sends, var expects, ..]
        ? (long.TryParse(sends, out var first) ? first : 0, long.TryParse(expects, out var second) ? second : 0)
        : default;

    /// <summary>
    /// Starts to check for missing heart-beats. The longer of the two intervals applies. If either interval is 0, nothing is
    /// checked.
    /// </summary>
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
