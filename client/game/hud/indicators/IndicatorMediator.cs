namespace Tessary.Client.Game.Hud.Indicators;

/// <summary>A badge on a button, such as the number of new messages. The badge is hidden while there is nothing new.</summary>
public sealed class IndicatorMediator : SceneObjectWithSignalSubscriber
{
    private const int MAXIMUM_VALUE = 100;
    private const string SYMBOL = "!", MAXIMUM_VALUE_REACHED = "99+";

    [Wired] private readonly AbstractIndicatorInfoView indicatorView = null!;

    private IIndicatorDetector? indicatorDetector;
    private IndicatorId? indicatorId;
    private IndicatorType indicatorType;

    private int Count => indicatorId is null ? 0 : indicatorDetector?.Detect(indicatorId) ?? 0;

    /// <param name="id">The kind of news that the badge counts. Null hides the badge.</param>
    public void Init(IndicatorId? id, IndicatorType type)
    {
        indicatorId = id;
        indicatorType = type;
        UpdateIndicatorValue();
    }

    public bool IsShown() => Count > 0;

    public void UpdateIndicatorValue()
    {
        if (!indicatorView.IsAlive())
        {
            UnsubscribeAllSignals();
            ErrorTracking.RecordException(
                "IndicatorUpdateCalledForDestroyedIndicatorView",
                "IndicatorView was null while IndicatorMediator tried accessing it. Check teardown");
            return;
        }

        var count = Math.Max(Count, 0);
        indicatorView.Node.SetActive(count > 0);
        indicatorView.SetValue(count > 0 && indicatorType == IndicatorType.SYMBOL ? SYMBOL
            : count >= MAXIMUM_VALUE ? MAXIMUM_VALUE_REACHED
            : count.ToString());
    }

    [Inject]
    private void Initialize(IIndicatorDetector detector, IndicatorsModelUpdatedSignal updated)
    {
        indicatorDetector = detector;
        Subscribe(updated, UpdateIndicatorValue);
        UpdateIndicatorValue();
    }
}
