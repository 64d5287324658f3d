namespace Tessary.Client.Engine.Ui.Progress;

/// <summary>Shows on a progress bar how much of a total is done. Can also place a marker on the bar.</summary>
public class ProgressComponent : Component
{
    [Wired] private readonly ProgressBar? progressbar;

    private int remainingValue, totalValue;
    private float relativeMarkerPosition;

    /// <summary>
    /// A node that marks a position on the bar. The template must anchor the node to the left end of the bar's track.
    /// </summary>
    [Wired]
    public Node? Marker { get; private set; }

    public int RemainingValue
    {
        get => remainingValue;
        set
        {
            if (remainingValue == value)
                return;
            remainingValue = value;
            UpdateSliderValue();
        }
    }

    public int TotalValue
    {
        get => totalValue;
        set
        {
            if (totalValue == value)
                return;
            totalValue = value;
            UpdateSliderTotalTime();
            UpdateSliderValue();
        }
    }

    public virtual void Reset()
    {
        remainingValue = 0;
        totalValue = 0;
        UpdateSliderValue();
        UpdateSliderTotalTime();
    }

    public virtual void UpdateSliderValue() => progressbar?.Value = totalValue - remainingValue;

    public void UpdateSliderTotalTime() => progressbar?.MaxValue = totalValue;

    /// <summary>Places the marker on the bar, at a progress from 0 to 1. At 1, the marker is hidden.</summary>
    public void PositionMarker(float relativePosition)
    {
        relativeMarkerPosition = relativePosition;
        Marker?.SetActive(relativePosition < 1);
        PlaceMarker();
    }

    protected override void OnWake() => progressbar?.SizeChangedEvent += OnBarSizeChanged;

    protected override void OnStart() => UpdateSliderValue();

    protected override void OnDestroy() => progressbar?.SizeChangedEvent -= OnBarSizeChanged;

    private void OnBarSizeChanged(Node bar) => PlaceMarker();

    private void PlaceMarker()
    {
        if (progressbar is null)
            return;
        var track = progressbar.FillRect?.Parent ?? progressbar.Node;
        Marker?.AnchoredPosition = new Vector2(track.Size.X * progressbar.GetFillPercentageWithOffset(relativeMarkerPosition), 0);
    }
}
